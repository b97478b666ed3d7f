namespace Game.Ui.Paging;

/// <summary>Shows several things by their ids.</summary>
public interface IMultiContentById
{
    void SetContent(int[]? ids, int startIndex);
}
