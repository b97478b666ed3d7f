namespace Game.Home.Settings;

/// <summary>A language that the player can pick.</summary>
public sealed class LangOption : CheckBox
{
    public Label lb_lang = null!;

    [SetByCode, NotCopied] public string langId = "";

    public void SetContent(string code, string name)
    {
        langId = code;
        lb_lang.Text = name;
    }

    protected override void Created()
    {
        base.Created();
        Changed += isPicked =>
        {
            if (isPicked)
                GetInParents<SettingLangView>()?.Choose(langId);
        };
    }
}
