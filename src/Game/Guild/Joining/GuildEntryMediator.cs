namespace Game.Guild.Joining;

/// <summary>Base of the screens on the way into a guild, which stand in front of an opaque mask.</summary>
public abstract class GuildEntryMediator(string name, Component screen) : GuildModuleMediator(name, screen)
{
    public override void OnModuleSwitchedIn()
    {
        MainContainer.ShowScreenMask(true, defaultAlpha: 1, owner: screen);
        MainContainer.HideSideBar();
    }

    public override void OnModuleSwitchedOut() => MainContainer.ShowScreenMask(false);
}
