using System.Globalization;

namespace Game.Vip.Summons;

/// <summary>Summons, and shows what that costs.</summary>
public partial class GachaSummonButton : Component
{
    private static readonly Color tooDear = new(1, 0.48f, 0.42f);

    public Sprite costIcon = null!;
    public Label costAmount = null!;

    /// <summary>Shows the offer's cost, in red when the player can't pay it. Without an offer nothing changes.</summary>
    public void SetContent(GachaItemVO? offer)
    {
        if (offer?.cost is not [var cost, ..])
            return;

        int total = NumberOf(cost.costCount) * Math.Max(NumberOf(offer.keepTimes?.Split(',')[^1]), 1);
        costIcon.SpriteName = cost.costType?.ToLowerInvariant() switch
        {
            "gems" => "common_icon_gems",
            "friendpoint" => "common_icon_fp",
            _ => "common_icon_summon_stone",
        };
        costAmount.Text = total.ToString("N0", CultureInfo.InvariantCulture);
        costAmount.Color = total <= PlayerInfoProxy.Instance?.GetResourceByName(cost.costType) ? Color.White : tooDear;
    }

    private static int NumberOf(string? text) =>
        int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? number : 0;
}
