namespace Game.Social.Chat.Bar;

/// <summary>One line on the bar, cut where it is too wide.</summary>
public sealed class ChatBarMessageItem : Component
{
    public const int DOT_FONT_WIDTH = 500;

    private const string WorldColor = "[9AD4FF]";
    private const string GuildColor = "[8FE07A]";

    public Label Label = null!;
    public Label lTime = null!;

    public void UpdateLabel(ChatMessageVO line)
    {
        string name = line.sender?.name ?? "";
        string text = $"{name} : {line.body}".ReplaceLineEndings(" ");
        lTime.Text = line.ShortTime;
        if (Fits(text.Length))
            return;

        Fits(TextCut.Find(text.Length, Fits));
        Label.Text += "... ";

        bool Fits(int length)
        {
            int split = Math.Min(name.Length, length);
            Label.Text = $"{(line.isGlobalMessage ? WorldColor : GuildColor)}{Label.Quote(text[..split])}[-]{Label.Quote(text[split..length])}";
            return Label.PixelSize.X <= DOT_FONT_WIDTH;
        }
    }
}
