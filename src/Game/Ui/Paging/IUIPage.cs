namespace Game.Ui.Paging;

/// <summary>A page's content that wants to know when it is seen.</summary>
public interface IUIPage
{
    event EventHandler? OpeningComplete;

    event EventHandler? ClosingComplete;

    object? Data { get; set; }

    void Open();

    void Close();
}
