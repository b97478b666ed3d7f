namespace Game.Ui.Paging;

/// <summary>A page of a page container.</summary>
public sealed record UIPageData(string ID, string? Title, ViewObject? Content);
