namespace Game.Home.Settings;

/// <summary>The languages that the game speaks.</summary>
[StartupView(58, ApplicationFacade.MODULE_SETTING_LANG)]
public sealed class SettingLangView : Component
{
    private const int MostLanguages = 18;

    public LangOption itemPrefab = null!;
    public Table uiTable = null!;

    [SetByCode, NotCopied] public IActionHandler? actionHandler;

    private readonly List<LangOption> options = [];

    /// <summary>Shows all languages with one of them picked.</summary>
    public void SetContent(string picked)
    {
        if (AppLangVO.Load()?.lang is { } languages)
        {
            int count = Math.Min(languages.Count, MostLanguages);
            foreach ((var option, (string code, string name)) in options.Zip(languages))
                option.SetContent(code, name);
            for (int i = 0; i < options.Count; i++)
                options[i].SetActive(i < count);
        }

        foreach (var option in options)
            option.SetSilently(option.langId == picked);
        uiTable.Reposition();
    }

    public void Choose(string code) => actionHandler?.handleAction(SettingConstants.AC_CHOOSE_LANG, code, this);

    public void OnSave() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_SAVE_LANG);

    protected override void Created()
    {
        for (int i = 0; i < MostLanguages; i++)
        {
            var option = itemPrefab.Copy(uiTable.Object);
            option.Group = uiTable.Object;
            option.SetActive(false);
            options.Add(option);
        }
    }
}
