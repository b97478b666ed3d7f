namespace Game.Battle.Results;

/// <summary>The gains and drops of a battle against a boss.</summary>
[StartupView(48, ApplicationFacade.MODULE_PVE_RESULT)]
public sealed class PvEResult : Component
{
    private const int ResultItemRowSpace3 = 120;
    private const int ResultItemRowSpace4 = 85;
    private const int RewardItemSpace = 100;
    private const int Rows = 4;
    private const int MostRewards = 3;
    private const float RewardScale = 0.5f;

    public ResultHeading heading = null!;
    public PVEResultItem resultItemTemplate = null!;
    public LevelUpRewardItem rewardItemTemplate = null!;
    public ViewObject resultItemRoot = null!;
    public ViewObject rewardItemRoot = null!;
    public Label NoRewardDescLabel = null!;

    /// <summary>Has the way home, which the tutorial doesn't offer.</summary>
    public ViewObject bottomBar = null!;

    private readonly List<PVEResultItem> resultItemList = [];
    private readonly List<LevelUpRewardItem> rewardItemList = [];

    public void SetContent(PVEInfoVO record)
    {
        if (resultItemList.Count == 0)
            MakeItems();

        heading.Show(record.battle is { IsWon: true });
        PVEResultItem.PVEResultItemDataStruct?[] rows = [ExperienceRow(record), GoldRow(record), ThirdRow(record), ScoreRow(record)];
        int rowSpace = rows[^1] != null ? ResultItemRowSpace4 : ResultItemRowSpace3;
        for (int row = 0; row < Rows; row++)
        {
            resultItemList[row].LocalPosition = new Vector3(0, -row * rowSpace, -1);
            resultItemList[row].SetActive(rows[row] != null);
            if (rows[row] is { } content)
                resultItemList[row].SetContent(content, row);
        }

        var drops = retrieveRewardItem(record);
        for (int place = 0; place < MostRewards; place++)
        {
            rewardItemList[place].SetActive(place < drops.Count);
            if (place < drops.Count)
                rewardItemList[place].SetContent(drops[place]);
        }

        NoRewardDescLabel.SetActive(drops.Count == 0);
        bottomBar.Active = !TutorialState.AnswersForServer;
    }

    /// <summary>The first items that the battle has dropped. Cards are shown before this screen.</summary>
    public static List<LevelUpRewardItem.LevelUpRewardItemDataStruct> retrieveRewardItem(PVEInfoVO record) =>
        [.. (record.rewards?.drop?.itemList ?? []).Take(MostRewards).Select(static item => ToReward(item.Key, item.Value))];

    public void OnBecomeForeground()
    {
        foreach (var row in resultItemList)
            row.OnBecomeForeground();
    }

    public void OnHomeClick() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);

    public void Close() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_PVE_RESULT_OK);

    protected override void Enabled() => EscapeResponseManager.RegisterResponse(Object, nameof(Close));

    protected override void Disabled() => EscapeResponseManager.UnRegisterResponse(Object);

    private static LevelUpRewardItem.LevelUpRewardItemDataStruct ToReward(string key, int count)
    {
        int id = Utils.NumberOf(key) ?? 0;
        return new()
        {
            type = GDS_TYPE.T_ITEM,
            itemId = id,
            count = Utils.IntToString(count),
            texname = TextureManager.Instance.GetItemPath(Utils.IntToString(id)),
        };
    }

    private static PVEResultItem.PVEResultItemDataStruct ExperienceRow(PVEInfoVO record)
    {
        int gained = record.rewards == null ? 0 : record.rewards.expTo - record.rewards.expFrom;
        return record.battle is { IsWon: true }
            ? Row("pve.result.victory", "pve.result.victorydesc", "common_icon_exp", gained)
            : Row("pve.result.defeated", "pve.result.defeatdesc", "common_icon_exp", gained);
    }

    private static PVEResultItem.PVEResultItemDataStruct GoldRow(PVEInfoVO record) =>
        Row("pve.result.gold", "pve.result.golddesc", "common_icon_gold_b", record.rewards?.gold ?? 0);

    /// <summary>Friend points, or in a city event its item.</summary>
    private static PVEResultItem.PVEResultItemDataStruct? ThirdRow(PVEInfoVO record)
    {
        if (record.rewards?.extraCityEvent is { } city)
            return ItemRow(city.id, city.count);

        return record.battle?.boss?.type == "city"
            ? null
            : Row("pve.result.summon", "pve.result.summondesc", PVEResultItem.FriendPoints, record.rewards?.fp ?? 0);
    }

    /// <summary>The dot game, unless its score couldn't be sent.</summary>
    private static PVEResultItem.PVEResultItemDataStruct? ScoreRow(PVEInfoVO record) =>
        record is { showClick: true, submitPointsRet: { } score }
            ? ItemRow(score.scoreItemId, score.scoreItemCount) with
            {
                Title = "",
                Description = DataStr.getString("newcombat.result.desc", DotsController.points, score.skillTotalCount),
            }
            : null;

    private static PVEResultItem.PVEResultItemDataStruct Row(string title, string description, string sprite, int count) =>
        new(DataStr.getString(title), DataStr.getString(description), count) { SpriteName = sprite };

    private static PVEResultItem.PVEResultItemDataStruct ItemRow(int item, int count)
    {
        string name = "", description = "", icon = "";
        ResourcePathConfig.ItemPathConfig(GDS_TYPE.T_ITEM, item, ref name, ref description, ref icon);
        var row = new PVEResultItem.PVEResultItemDataStruct(name, description, count);
        return ResourcePathConfig.IsOTAItem(item) ? row with { OTATextureName = icon } : row with { SpriteName = icon };
    }

    private void MakeItems()
    {
        for (int row = 0; row < Rows; row++)
            resultItemList.Add(resultItemTemplate.Copy(resultItemRoot));

        for (int place = 0; place < MostRewards; place++)
        {
            var item = rewardItemTemplate.Copy(rewardItemRoot, new Vector3(RewardItemSpace * place, 0, -1));
            item.LocalScale = new Vector3(RewardScale, RewardScale, 1);
            rewardItemList.Add(item);
        }
    }
}
