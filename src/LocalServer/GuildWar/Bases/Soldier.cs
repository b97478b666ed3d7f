using System.Globalization;
using LocalServer.GuildWar.Classes;

namespace LocalServer.GuildWar.Bases;

/// <summary>A member at their post.</summary>
public class Soldier
{
    private const int UsualLife = 500;

    public Face Face { get; set; } = null!;

    public WarPost Post { get; set; } = null!;

    public int Class { get; set; }

    public int ClassLevel { get; set; }

    public int Life { get; set; }

    public int MostLife { get; set; }

    /// <summary>The member as they are now, unhurt.</summary>
    public static T Of<T>(Player member, WarPost post) where T : Soldier, new()
    {
        int level = PlayerClasses.StandingOf(member).Level;
        int life = UsualLife + member.World.Book<TalentBook>().LifePointsAt(level);
        life += life * PlayerClasses.Percent(member, TalentKind.Shared, TalentEffect.LifePoints) / 100;
        return new T
        {
            Face = Faces.Find(member.Turn, member.Uid) ?? Face.Of(member),
            Post = post, Class = PlayerClasses.Of(member), ClassLevel = level, Life = life, MostLife = life,
        };
    }

    public JsonObject ToJson(Turn turn) => new()
    {
        ["uid"] = Face.Uid, ["name"] = Face.Name, ["level"] = Face.Level, ["leader"] = Face.Leader, ["isFoil"] = Face.IsLeaderFoil,
        ["rank"] = Face.DeckRank, ["classId"] = Class, ["classLevel"] = ClassLevel, ["lifePoint"] = Life, ["maxLifePoint"] = MostLife,
        ["serverId"] = turn.Realm.ToString(CultureInfo.InvariantCulture),
    };
}
