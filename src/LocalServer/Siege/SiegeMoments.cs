using LocalServer.Siege.Castles;
using LocalServer.Siege.Marches;

namespace LocalServer.Siege;

/// <summary>The stages of taking a castle. They spare the player the march and the fights.</summary>
public static class SiegeMoments
{
    /// <summary>The castle at which the player stands.</summary>
    public static Castle Here(Player player) => SiegeSeason.Of(player.Turn).Castles.Single(castle => March.Of(player).IsAt(castle.Id));

    /// <summary>As a guild's member, before a castle of another clan that is at peace.</summary>
    [Moment("castle.hostile")]
    public static void Arrive(Journey journey)
    {
        journey.RiseTo(Unlocks.LevelOf(Feature.Siege));
        journey.Reach("guild.member");
        journey.WaitFor(SiegeSeason.Key);
        journey.Do(player =>
        {
            var hostile = SiegeSeason.Of(player.Turn).Castles.Where(castle => castle.Status == CastleStatus.Peace && !castle.IsOfClanOf(player));
            March.Of(player).StandAt((hostile.MaxBy(castle => castle.Until) ?? throw new Refusal(ErrorCode.NotThere)).Id);
        });
    }

    [Moment("castle.combat")]
    public static void Attack(Journey journey)
    {
        Arrive(journey);
        journey.Post("CastleService.declareWar", ("castleId", journey.Ask(Here).Id));
        journey.Wait(Castle.SecondsOf(CastleStatus.Prepare));
    }

    [Moment("castle.guards")]
    public static void Breach(Journey journey)
    {
        Attack(journey);
        journey.Do(player => Here(player)[Defence.Gate].Hit(Here(player)[Defence.Gate].Health()));
    }

    [Moment("castle.lord")]
    public static void Storm(Journey journey)
    {
        Breach(journey);
        journey.Do(player => Here(player).War!.Guards.Clear());
    }

    [Moment("castle.claiming")]
    public static void Take(Journey journey)
    {
        Storm(journey);
        journey.Do(player => new CastleLife(player.Turn, March.Of(player).Season).Take(Here(player), player.Section<Profile>().Clan, player.Now));
    }

    [Moment("castle.owned")]
    public static void Own(Journey journey)
    {
        Take(journey);
        journey.Post("CastleService.claim", ("castleId", journey.Ask(Here).Id));
        journey.Wait(Calendar.Minute);
    }
}
