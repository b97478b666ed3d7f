namespace Game.Asleep.Widgets;

/// <summary>Fills its label from a text key, with something before and after it and values in its places.</summary>
public sealed class DUILocalize : Component
{
    public string key = "";
    public bool ToUpper;

    /// <summary>Takes the built-in texts, which are there before the server's.</summary>
    public bool bLocalString;

    public string prefix = "";
    public string postfix = "";

    /// <summary>What stands for {0}, {1} ...</summary>
    public string[]? replacement;

    public void SetKey(string value)
    {
        if (key == value)
            return;
        key = value;
        OnLocalize();
    }

    /// <summary>Seen with the next text.</summary>
    public void SetReplacement(params string[]? value) => replacement = value;

    public void OnLocalize(bool force = false)
    {
        if (string.IsNullOrEmpty(key) || (!bLocalString && !DataStr.IsInitialized()))
            return;
        string text = prefix + (bLocalString ? DataStr.getLocalString(key, replacement) : DataStr.getString(key, replacement)) + postfix;
        Utils.SetLabel(Get<Label>(), ToUpper ? text.ToUpper(System.Globalization.CultureInfo.CurrentCulture) : text);
    }

    protected override void Enabled() => OnLocalize();
}
