namespace Game.Login.Accounts;

/// <summary>Rewards side by side. Each takes its place in the row, even if there is nothing to show for it.</summary>
internal static class RewardRow
{
    private const float CardZoom = 0.84f;
    private const float RewardZoom = 1.5f;
    private const float NumberSize = 40;

    public static void Add(ViewObject row, int place, DeckItemVO card, int count, Card template)
    {
        var cell = template.Copy(row, PlaceOf(place));
        cell.LocalScale = new Vector3(CardZoom, CardZoom, 1);
        cell.SetActive(true);
        cell.SetDecorator(card);
        if (cell.lb_num is { } number)
        {
            number.Text = "x" + Utils.IntToString(count);
            number.LocalScale = new Vector3(NumberSize, NumberSize, 1);
        }

        cell.lb_name?.SetActive(false);
    }

    public static void Add(ViewObject row, int place, RewardBaseVO reward, CommonReward template)
    {
        var cell = template.Copy(row, PlaceOf(place));
        cell.LocalScale = new Vector3(RewardZoom, RewardZoom, 1);
        cell.SetActive(true);
        cell.openCardProfile = false;
        cell.SetContentCustomly(reward.type, reward.subtype, reward.count);
    }

    private static Vector3 PlaceOf(int place) => new(54 + 125 * place, -56, -4);
}
