namespace Game.Data;

/// <summary>What the game calls its cards, bosses, items and skills, in the player's language.</summary>
public static class Names
{
    public static string OfCard(int id) => OfCard(Utils.IntToString(id));

    public static string OfCard(string? id) => DataStr.getString("card.name." + id);

    public static string OfBoss(int id) => OfBoss(Utils.IntToString(id));

    public static string OfBoss(string? id) => DataStr.getString("boss.name." + id);

    public static string OfItem(int id) => OfItem(Utils.IntToString(id));

    public static string OfItem(string? id) => DataStr.getString("item.name." + id);

    public static string OfSkill(int id) => OfSkill(Utils.IntToString(id));

    public static string OfSkill(string? id) => DataStr.getString("skill.name." + id);
}
