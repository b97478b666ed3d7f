namespace LocalServer.Pvp.Duels;

/// <summary>A knight as lists show them. A duel keeps them as they were at the challenge.</summary>
public sealed record Contender(int Uid, string Name, int Avatar, int Honour, int Wins, int Losses)
{
    public static Contender Of(Player player) => Of(player.Turn, Face.Of(player));

    public static Contender Of(Turn turn, Face face)
    {
        var knight = Knight.Look(turn, face.Uid);
        return new Contender(face.Uid, face.Name, face.Leader, knight.Honour, knight.Wins, knight.Losses);
    }

    /// <param name="isFree">The player can challenge them now.</param>
    public JsonObject ToJson(bool isFree = false) => new()
    {
        ["uid"] = Uid,
        ["UserName"] = Name,
        ["avatar"] = Avatar,
        ["honor"] = Honour,
        ["winNum"] = Wins,
        ["loseNum"] = Losses,
        ["state"] = isFree,
    };
}
