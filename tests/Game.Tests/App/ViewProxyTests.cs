namespace Game.Tests.App;

public sealed class ViewProxyTests
{
    [Fact]
    public void AViewIsKeptUntilItIsDestroyed()
    {
        using var host = new GameHost();
        var views = new ViewProxy();
        var view = new ViewObject("view", World.Root).Add<TestView>();
        views.InitView("mail", view);
        Assert.Same(view, views.ReqGetView("mail"));

        view.Object.DestroyNow();
        Assert.False(views.IsViewInCached("mail"));
    }

    private sealed class TestView : BaseView;
}
