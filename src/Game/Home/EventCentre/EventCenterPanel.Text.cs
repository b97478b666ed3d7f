namespace Game.Home.EventCentre;

// The description of an event, and above it what the event demands of those who take part.
public partial class EventCenterPanel
{
    private const float GapBelowDemands = 30;
    private const float BlinkSeconds = 0.5f;

    public Label desText = null!;
    public ScrollPanel textPanel = null!;
    public Label arenaReqLabelPrefab = null!;

    /// <summary>Where the first line stands.</summary>
    public Vector3 contentStartPos;

    private readonly List<Label> demandLines = [];

    /// <summary>Makes a line for each demand and moves the description below them. What the player doesn't meet blinks.</summary>
    public void SetText(IEnumerable<ArenaReqVO>? demands, Label description)
    {
        foreach (Label line in demandLines)
            line.Object.DestroyNow();
        demandLines.Clear();

        Vector3 next = contentStartPos;
        foreach (ArenaReqVO demand in demands ?? [])
        {
            if (TextOf(demand) is not { } text)
                continue;
            Label line = arenaReqLabelPrefab.Copy(textPanel.Object, next);
            line.LocalScale = description.LocalScale;
            line.Text = text;
            DoTwinkling(line.Object, demand.locked);
            demandLines.Add(line);
            next.Y -= line.RelativeSize.Y * line.LocalScale.Y;
        }

        if (demandLines.Count > 0)
            next.Y -= GapBelowDemands;
        description.LocalPosition = next;
    }

    /// <summary>Lets a line blink, or leaves it steady.</summary>
    public static void DoTwinkling(ViewObject line, bool on)
    {
        if (line.Get<TweenAlpha>() is not { } blinking)
        {
            if (!on)
                return;
            blinking = line.Add<TweenAlpha>();
            blinking.From = 0;
            blinking.To = 1;
            blinking.Style = TweenStyle.PingPong;
            blinking.Duration = BlinkSeconds;
        }

        if (on)
        {
            blinking.ResetToStart();
            blinking.PlayForward();
            return;
        }

        blinking.Stop();
        if (line.Get<Label>() is { } label)
            label.Alpha = 1;
    }

    private static string? TextOf(ArenaReqVO demand)
    {
        List<string> parameters = demand.parameters ?? [];
        return demand.type switch
        {
            "Clan" when parameters.Count > 0 => Range("ga.restriction.card." + parameters[0]),
            "Gender" when parameters.Count > 0 => Range("ga.restriction.gender." + parameters[0]),
            "Level" => Range("Arena.req.level"),
            "Cost" => Range("Arena.req.cost"),
            "Star" => Range("Arena.req.star"),
            "CardRarity" => Range(demand.min == demand.max ? "Arena.req.rarity" : "Arena.req.rarityrange"),
            "Deck" => DataStr.getString("arena.req.deckstrength", string.Join(',', parameters)),
            "CustomBossAllowed" => DataStr.getString("arena.req.cards", NamesOf(parameters)),
            "CustomBossNotAllowed" => DataStr.getString("arena.req.exclude.card", NamesOf(parameters)),
            _ => null,
        };

        string Range(string key) => DataStr.getString(key, demand.min, demand.max);
    }

    private static string NamesOf(IEnumerable<string> cards) => string.Join(',', cards.Select(card => DataStr.getString("card.name." + card)));
}
