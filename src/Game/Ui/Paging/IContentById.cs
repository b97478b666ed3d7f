namespace Game.Ui.Paging;

/// <summary>Shows something by its id; 0 empties it.</summary>
public interface IContentById
{
    void SetContent(int id);
}
