namespace Engine.Views;

/// <summary>Puts the player's language in place of a text key when it is first shown, unless code set a text by then.</summary>
public sealed class LocalText : Component
{
    public Component? Target;
    public string Member = "";
    public string Key = "";

    private string? shown;

    protected internal override void FirstShown() => Show($"@{Key}");

    /// <summary>The message after the language was changed.</summary>
    private void OnLocalize()
    {
        if (shown != null)
            Show(shown);
    }

    private void Show(string expected)
    {
        if (!Target.IsAlive() || ViewMembers.Of(Target.GetType()).Find(Member) is not { } member || member.Get(Target) as string != expected)
            return;
        shown = Views.TextOf(Key);
        member.Set(Target, shown);
    }
}
