namespace Game.Social.Chat.Feeds;

/// <summary>What a player said, in a bubble beside their picture.</summary>
public sealed class PlayerChatFeedMessageItem : ChatFeedMessageItem
{
    private const float LowestBubble = 70;
    private const float BelowText = 20;
    private const float PictureRise = 40;
    private const float TimeMargin = 14;

    public Label SenderNameLabel = null!;
    public Label TimeLabel = null!;
    public Card card = null!;
    public ViewObject go_pic = null!;
    public Sprite bg_pop = null!;

    /// <summary>Of the player's own name and bubble.</summary>
    public Color ownColor;
    public string ownBubble = "";

    public override void Show(ChatMessageVO line, float width)
    {
        base.Show(line, width);
        SenderNameLabel.Text = line.sender?.name;
        TimeLabel.Text = line.ShortTime;
        TimeLabel.LocalPosition = TimeLabel.LocalPosition with { X = width - TimeMargin };
        ShowPicture(line.sender);
        if (line.IsOwn)
            (SenderNameLabel.Color, bg_pop.SpriteName) = (ownColor, ownBubble);

        float height = Math.Max(TextLabel.PixelSize.Y - TextLabel.LocalPosition.Y + BelowText, LowestBubble);
        bg_pop.LocalScale = new Vector3(width - bg_pop.LocalPosition.X, height, 1);
        go_pic.LocalPosition = go_pic.LocalPosition with { Y = PictureRise - height };
    }

    private void ShowPicture(PlayerInfo? sender)
    {
        go_pic.Active = sender is { hero: > 0 };
        if (sender is not { hero: > 0 })
            return;
        card.setSmallCardId(sender.hero, isCardId: true, sender.leaderCard?.isFoil == true);
        bool isGolden = GDSProxy.Instance.gds_GetCard(sender.hero) is { borderType: not 0 };
        card.simpleBorder?.SpriteName = isGolden ? "common_picture_frameg" : "common_picture_frame";
    }
}
