namespace Game.Home.Settings;

/// <summary>Lets the player pick the game's language. The game starts anew to speak it.</summary>
[StartupMediator(59, ApplicationFacade.MODULE_SETTING_LANG)]
public sealed class SettingLangMediator(SettingLangView view) : GameModuleMediator(NAME, view)
{
    public const string NAME = "SettingLangMediator";

    private const string English = "en";

    private string mSelected = "";

    /// <summary>The game speaks English to whoever has set a language that it lacks.</summary>
    private string Spoken => playerProxy?.Lang is { } language && AppLangVO.Load()?.lang?.ContainsKey(language) == true ? language : English;

    public override string GetModuleName() => ApplicationFacade.MODULE_SETTING_LANG;

    public override void OnRegister()
    {
        base.OnRegister();
        view.actionHandler = this;
    }

    public override void OnModuleSwitchedIn() => MainContainer.SetBackground("Bg/bg_deck");

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (actionName == SettingConstants.AC_CHOOSE_LANG && data is string code)
            mSelected = code;
    }

    [Hears(ApplicationFacade.MODULE_SETTING_LANG)]
    private void Open()
    {
        mSelected = Spoken;
        Push();
        view.SetContent(mSelected);
    }

    [Hears(ApplicationFacade.MENU_OPTION_SAVE_LANG)]
    private void Save()
    {
        if (playerProxy is not { } settings || mSelected == Spoken)
        {
            Pop();
            return;
        }

        settings.switchAppLang = true;
        settings.Lang = mSelected;
        SendNotification(ApplicationFacade.RESTART_GAME, DataStr.getLocalString("setting.tip.saveLanguage"));
    }
}
