namespace Game.Ui.Paging;

/// <summary>Makes the view of a page; it may leave it out.</summary>
public delegate bool NewPageViewDelegate(int pageIdx, out ViewObject? obj);

/// <summary>Fills a view with a page's content; it may put another view in its place.</summary>
public delegate void SetPageContentDelegate(int pageIdx, ref ViewObject obj, bool isCurrentPage);

/// <summary>Hears of the new current page.</summary>
public delegate void SwitchPageDelegate(int pageIdx, ViewObject? pageView);

/// <summary>The player asked for a page by its mark.</summary>
public delegate void SelectPageIconDelegate(int pageIdx);
