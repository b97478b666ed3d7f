using LocalServer.Players;
using Tour;

namespace Game.Tests.WildPlay.Openings;

/// <summary>What a screen says, and of which cards.</summary>
/// <param name="Cards">The player's cards on a workbench, and their levels. The way there may feed one, or choose another.</param>
internal sealed record Look(ScreenTexts Texts, string Cards)
{
    public static Look At(Visit visit)
    {
        var owned = visit.Ask(turn => turn.Other(visit.Uid).Section<CardCollection>().Cards);
        int[] shown = [.. World.Root.GetAll<Card>().Where(card => card.GetInParents<UICardPageItem>() == null).Select(card => card.mData?.gid ?? 0)];
        return new Look(ScreenTexts.Read(), string.Join(' ', owned.Where(card => shown.Contains(card.Gid)).Select(card => (card.Gid, card.Level))));
    }

    /// <summary>What hasn't changed since an earlier look, but is different afresh.</summary>
    public Dictionary<string, string> StaleSince(Look before, Look afresh) =>
        Cards == afresh.Cards ? Texts.StaleSince(before.Texts, afresh.Texts) : [];
}
