namespace Game.Guild.Raids.Records;

/// <summary>The bosses that a guild can raid, and what it holds to unleash them.</summary>
public sealed class GuildBossList : BaseVO
{
    /// <summary>Of the map; it names the list's texts.</summary>
    public string? id;

    /// <summary>The player's rank in the guild.</summary>
    public int memberType;

    public string? guildName;
    public int crestStyleId;
    public int crestBaseColor;
    public int crestPrimaryColor;
    public int crestEmblem;
    public List<GuildBossVO>? bosses;
    public List<GuildScroll>? items;

    /// <summary>The seconds until the guild may unleash again.</summary>
    public int GetBossCoolDown() => bosses?.Find(boss => boss.coolDownTime > 0)?.coolDownTime ?? 0;

    public int GetItemCount(string? itemId) => items?.Find(item => item.itemId == itemId)?.itemCount ?? 0;

    public void CalcItem()
    {
        foreach (var need in (bosses ?? []).SelectMany(boss => boss.needItem ?? []))
            need.itemExist = GetItemCount(need.itemId);
    }

    /// <summary>Hands each boss what its row needs to know of the whole list.</summary>
    public void ProcessData()
    {
        bool isInCoolDown = GetBossCoolDown() > 0;
        foreach (var boss in bosses ?? [])
            (boss.memberType, boss.isInCoolDown) = (memberType, isInCoolDown);
        CalcItem();
    }
}
