using System.Globalization;

namespace Game.MiniGames.SnowballFight;

/// <summary>The snowball fight: the board as the server told it last, and the requests that play it.</summary>
[StartupModel(75)]
public class SnowballFightProxy() : Proxy(NAME)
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

    public void Enter() => Post<SnowballFightVO>("SnowFightService.enter", ShowBoard);

    public void NextBattle() => Post<SnowballFightVO>("SnowFightService.next", ShowBoard);

    public void BoughtHpRequest() => Post<SnowballFightVO>("SnowFightService.boughtHP", reply => Tell(SnowFightMediator.UPDATA_HP, reply.HP));

    /// <summary>Throws three weapons, unless the player lacks what the bought ones cost; that is offered then.</summary>
    /// <param name="weapons">The ids, with the offset for those that are to be bought.</param>
    public void Attack(int atkPosition, int[] weapons)
    {
        if (data == null || !ItemProxy.IsItemEnough(data.weaponItem, weapons.Count(SnowballFightUtils.IsBought)))
            return;
        AttackRequest(
            atkPosition,
            Array.ConvertAll(weapons, id => SnowballFightUtils.IsBought(id) ? SnowballFightUtils.NoWeapons : id),
            Array.ConvertAll(weapons, id => SnowballFightUtils.IsBought(id) ? SnowballFightUtils.RemoveWeaponIdOffset(id) : SnowballFightUtils.NoWeapons));
    }

    public void AttackRequest(int atkPosition, int[] weapons, int[] buyWeapons) => Post<RoundsVO>(
        "SnowFightService.attack",
        reply => Tell(SnowFightMediator.ATTACK, reply),
        ("bottomIndex", Utils.IntToString(atkPosition)),
        ("weapons", JsonText.Serialize(weapons)),
        ("buy", JsonText.Serialize(buyWeapons)));

    public void Clear() => ConfirmationExtension.GetConfirmationVO("snowfight.hint.sweep").SetOkClickHandler(ClearRequest).ShowConfirmView();

    public void ClearRequest()
    {
        if (data != null && ItemProxy.IsItemEnough(data.clearItem, 1))
            Post<RoundsVO>("SnowFightService.clear", reply => Tell(SnowFightMediator.ATTACK, reply));
    }

    public void GetRankList(int rankType) => Post<RankRewardVo>(
        "SnowFightService.getRankList", reply => SendNotification(RankRewardMediator.SET_CONTENT, reply), ("type", Utils.IntToString(rankType)));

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

    private static void Post<T>(string action, CompleteCallBack<T> callback, params (string Name, string Value)[] parameters)
        where T : BaseVO
    {
        var form = new Dictionary<string, string?> { [RequestConsts.ParameterConsts.Action] = action };
        foreach ((string name, string value) in parameters)
            form[name] = value;
        DServerConnection.instance.Post(RequestConsts.Gateway, form, callback);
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
