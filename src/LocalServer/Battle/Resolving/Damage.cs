using LocalServer.Cards;
using LocalServer.World;

namespace LocalServer.Battle.Resolving;

/// <summary>What a blow or a skill takes.</summary>
internal static class Damage
{
    /// <summary>More damage when every card has the better of every enemy card's clan; as much less the other way round.</summary>
    private const double ClanEdge = 0.3;

    /// <summary>How far luck moves the damage either way.</summary>
    private const double Spread = 0.25;

    /// <summary>The share of the damage that a squad without company does to another one, or they would hardly meet before one falls.</summary>
    private const double LoneShare = 0.9;

    /// <summary>Leaves room for sums within 32 bits.</summary>
    private const int Most = 1_000_000_000;

    [AddsTexts]
    public static void AddTexts(TextBook texts) => texts.Fill("help.battles.text", 100 * ClanEdge, Rules.Usual.Rounds);

    /// <summary>The damage of this many per cent of the attack; at least 1.</summary>
    public static int Of(Squad from, Squad to, int percent, Random luck)
    {
        double edge = from.Clans.Average(own => to.Clans.Average(theirs => Edge((Clan)own, (Clan)theirs)));
        double weakness = (to.Find(Lasting.Judgement)?.Weakness ?? 0) / 100.0;
        double share = from.IsLone && to.IsLone ? LoneShare : 1;
        double fortune = 1 + Spread * (2 * luck.NextDouble() - 1);
        return Math.Max(1, Fit(from.Attack * (percent / 100.0) * (1 + ClanEdge * edge) * (1 + weakness) * share * fortune));
    }

    /// <summary>This many per cent of a value; at least 1.</summary>
    public static int Share(int value, int percent) => Math.Max(1, Fit(value * (percent / 100.0)));

    public static int Fit(double value) => (int)Math.Clamp(value, 0, Most);

    private static int Edge(Clan own, Clan theirs) => PreyOf(own) == theirs ? 1 : PreyOf(theirs) == own ? -1 : 0;

    private static Clan PreyOf(Clan clan) => clan switch
    {
        Clan.Valmoor => Clan.Demon,
        Clan.Demon => Clan.Zidar,
        _ => Clan.Valmoor,
    };
}
