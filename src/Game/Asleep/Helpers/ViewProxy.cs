namespace Game.Asleep.Helpers;

/// <summary>Keeps views that were made, so that whoever wants one again needn't make it anew.</summary>
public sealed class ViewProxy : BaseModuleProxy
{
    private readonly LRUCache<string, BaseView> m_viewCacheMap = new();

    public bool IsViewInCached(string _viewName) => ReqGetView(_viewName) != null;

    public BaseView? ReqGetView(string _viewName) => m_viewCacheMap.Get(_viewName) is { } view && view.IsAlive() ? view : null;

    public void InitView(string _viewName, BaseView view) => m_viewCacheMap.Add(_viewName, view);
}
