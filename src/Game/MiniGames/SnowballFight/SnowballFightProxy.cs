using System.Globalization;

namespace Game.MiniGames.SnowballFight;

/// <summary>The snowball fight: the board as the server last gave it, and the requests that play it.</summary>
[StartupModel(75)]
public sealed class SnowballFightProxy() : Proxy(NAME)
{
    public const string NAME = "snowball_fight_module";

    public const int AtkTypeSword = 1;
    public const int AtkTypeArrow = 2;
    public const int AtkTypeWand = 3;
    public const int AtkTypeShield = 4;
    public const int AtkTypeHealth = 5;

    private const string ConfigPath = "Configs/SnowFight/SnowFightConfig";

    /// <summary>How far the player has evolved each card that they have, by its base id.</summary>
    public Dictionary<int, int> dic_UsefulCards { get; } = [];

    public SnowFightConfig? SnowFightConfig { get; private set; }

    /// <summary>The board that the screen shows; the screen writes into it what happens there.</summary>
    public SnowballFightVO? data { get; private set; }

    public static SnowballFightProxy? Instance => ProxyManager.GetProxy<SnowballFightProxy>();

    public void Enter() => Ask<SnowballFightVO>("SnowFightService.enter", [], ShowBoard);

    public void NextBattle() => Ask<SnowballFightVO>("SnowFightService.next", [], ShowBoard);

    public void BoughtHpRequest() => Ask<SnowballFightVO>("SnowFightService.boughtHP", [], reply => Tell(SnowFightMediator.UPDATA_HP, reply.HP));

    /// <summary>Throws three weapons, unless the player lacks what the bought ones cost; that is offered then.</summary>
    /// <param name="weapons">The ids, with the offset for those that are to be bought.</param>
    public void Attack(int atkPosition, int[] weapons)
    {
        if (data == null || !ItemProxy.IsItemEnough(data.weaponItem, weapons.Count(SnowballFightUtils.IsBought)))
            return;
        AttackRequest(
            atkPosition,
            Array.ConvertAll(weapons, id => SnowballFightUtils.IsBought(id) ? SnowballFightUtils.NoWeapons : id),
            Array.ConvertAll(
                weapons, id => SnowballFightUtils.IsBought(id) ? SnowballFightUtils.RemoveWeaponIdOffset(id) : SnowballFightUtils.NoWeapons));
    }

    public void AttackRequest(int atkPosition, int[] weapons, int[] buyWeapons) => Ask<RoundsVO>(
        "SnowFightService.attack",
        new()
        {
            ["bottomIndex"] = Utils.IntToString(atkPosition),
            ["weapons"] = JsonText.Serialize(weapons),
            ["buy"] = JsonText.Serialize(buyWeapons),
        },
        reply => Tell(SnowFightMediator.ATTACK, reply));

    public void Clear() => ConfirmationExtension.GetConfirmationVO("snowfight.hint.sweep").SetOkClickHandler(ClearRequest).ShowConfirmView();

    public void ClearRequest()
    {
        if (data != null && ItemProxy.IsItemEnough(data.clearItem, 1))
            Ask<RoundsVO>("SnowFightService.clear", [], reply => Tell(SnowFightMediator.ATTACK, reply));
    }

    public void GetRankList(int rankType) => Ask<RankRewardVo>(
        "SnowFightService.getRankList",
        new() { ["type"] = Utils.IntToString(rankType) },
        reply => SendNotification(RankRewardMediator.SET_CONTENT, reply));

    /// <summary>Whether the player has the card, evolved as far as this form or further.</summary>
    public bool CheckCard(int cardId) =>
        GDSProxy.Instance.gds_GetCard(cardId) is { } card
        && dic_UsefulCards.TryGetValue(card.baseId, out int evolveLevel)
        && evolveLevel >= card.evolveLevel;

    public string? GetMainBG() => data?.bg;

    public void ConvertUsefulCard(IEnumerable<string>? cards)
    {
        dic_UsefulCards.Clear();
        foreach (string[] card in (cards ?? []).Select(card => card.Split('_')))
            dic_UsefulCards[int.Parse(card[0], CultureInfo.InvariantCulture)] = int.Parse(card[1], CultureInfo.InvariantCulture);
    }

    private void ShowBoard(SnowballFightVO reply)
    {
        data = reply;
        ConvertUsefulCard(reply.usefulCards);
        SnowFightConfig = JsonText.DeserializeFromResources<SnowFightConfig>(ConfigPath);
        SnowballFightUtils.SnowFightEditionConfig = SnowFightConfig?.artsType?.ElementAtOrDefault(reply.artsType);
        Tell(SnowFightMediator.ENTER, reply);
    }

    private void Tell(string notification, object? reply) => SendNotification(notification, reply, NotificationType.SERVER_RESPONSE);
}
