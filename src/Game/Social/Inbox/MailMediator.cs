namespace Game.Social.Inbox;

/// <summary>Base of the mail screens. They fill the window, without the side tool bar.</summary>
public abstract class MailMediator(string name, Component view) : GameModuleMediator(name, view)
{
    protected static InboxProxy Inbox => ProxyManager.GetProxy<InboxProxy>()!;

    public override void OnModuleSwitchedIn() => MainContainer.HideSideBar();
}
