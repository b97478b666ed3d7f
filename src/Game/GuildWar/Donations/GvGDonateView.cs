using System.Globalization;

namespace Game.GuildWar.Donations;

/// <summary>The player chooses what to give to one upgrade, and sees beforehand how far it will take it.</summary>
public sealed class GvGDonateView : DropDownItem, ISetByPlayer
{
    private const int VipFeature = 105;

    private static readonly Color Preview = Color.Parse("#00FF35");

    public OTA_Texture otaIcon = null!;
    public OTA_Texture LevelIcon = null!;
    public Label lb_name = null!;
    public Label lb_desc = null!;
    public Label lb_level = null!;

    // The upgrade's goal.
    public Slider slider_exp = null!;
    public Slider slider_expPreview = null!;
    public Label lb_slider = null!;

    // The player's gold of this day.
    public Slider sliPlayerDonate = null!;
    public Slider sliPlayerDonatePreview = null!;
    public Label lbPlayerDonate = null!;
    public Label lbVipTip = null!;

    public ScrollPanel draggablePanel = null!;
    public Table itemTable = null!;
    public GvGDonateItem itemPrefab = null!;
    public ViewObject btnClose = null!;
    public PictureButton donateButton = null!;

    private readonly List<GvGDonateItem> itemList = [];
    private GvGDonateVO donateVO = new();

    [SetByCode, NotCopied] public bool IsHeld { get; set; }

    public override string GetName() => ApplicationFacade.MODULE_GVG_DONATE;

    public override void SetContent(object? content)
    {
        if (content is not GvGEnterDonate { donate: { } donation })
            return;
        donateVO = donation;
        GvGUpgradeItem.ShowIcon(otaIcon, donation.donateId);
        BuildingTexts.ShowLevel(LevelIcon, donation.level);
        lb_level.Text = Utils.IntToString(donation.level);
        if (GDSProxy.Instance.GetGvGBuildingUpgrade(donation.donateId) is { nameKey: { } name, descKey: { } description })
        {
            lb_name.Text = DataStr.getString(name);
            lb_desc.Text = DataStr.getString(description, [.. donation.desc ?? []]);
        }

        GvGDonateItem[] before = IsHeld ? [.. itemList] : [];
        ClearContent();
        foreach (var item in donation.items ?? [])
            AddRow(item, GvGDonateItem.NoLimit);
        AddRow(GvGDonateItemVO.initByGold(donation.gold, donation.goldDonated), Math.Max(0, donation.donateLimit - donation.donatedToday));
        foreach (var row in itemList)
            row.Choose(Array.Find(before, old => old.itemVO.IsSameThing(row.itemVO))?.Amount ?? 0);
        itemTable.Reposition();
        draggablePanel.ResetPosition();

        ShowVipTip();
        slider_exp.Value = Math.Min(donation.donatedPer, 1);
        onDonateValueChanged();
    }

    public void LoadAgain()
    {
        if (SelectedBuildingData != null)
            GvGProxy.Instance?.EnterDonate(SelectedBuildingData.index, donateVO.donateId);
    }

    protected override void ClearContent()
    {
        itemTable.Object.DestroyChildren();
        itemList.Clear();
    }

    private void AddRow(GvGDonateItemVO entry, int playerLimit)
    {
        var row = itemPrefab.Copy(itemTable.Object);
        row.SetContent(entry, playerLimit);
        row.donateValueChangedHandler += onDonateValueChanged;
        itemList.Add(row);
    }

    private void ShowVipTip()
    {
        var tables = GDSProxy.Instance;
        var player = PlayerInfoProxy.GetPlayerInfo();
        int level = player is { VIPLeftSecs: >= 1 } ? player.VIPLV : 0;
        lbVipTip.SetActive(ApplicationVO.IsFeatureOn(VipFeature));
        int raise = (int)((decimal)tables.GetIncreasementGVGDonationLimitByVIP(level - 1) * 100);
        lbVipTip.Text = tables.GetVIPStatusString(
            tables.GetVipState(player), tables.getVIPGVGDonationLimitLowLevel(), raise, level, "gvg.donation.daily.gk", "gk.donation.unlock");
    }

    private void onDonateValueChanged()
    {
        int gold = itemList.Where(row => row.itemVO.IsGold).Sum(row => row.Amount);
        long points = gold + itemList.Where(row => !row.itemVO.IsGold).Sum(row => (long)row.Amount * donateVO.itemRate * row.itemVO.gems);
        decimal share =
            Math.Min(1, points == 0 ? (decimal)donateVO.donatedPer : (decimal)(donateVO.goldHave + points) / Math.Max(1, donateVO.goldAll));
        slider_expPreview.Value = (float)share;
        lb_slider.Color = points == 0 ? Color.White : Preview;
        lb_slider.Text = (decimal.Truncate(share * 10_000) / 100).ToString("0.00", CultureInfo.InvariantCulture) + "%";
        donateButton.isEnabled = itemList.Exists(row => row.Amount > 0);
        UpdatePlayerLimit(gold);
    }

    private void UpdatePlayerLimit(int gold)
    {
        sliPlayerDonate.Value = ShareOfLimit(donateVO.donatedToday);
        sliPlayerDonatePreview.Value = ShareOfLimit(donateVO.donatedToday + gold);
        string text = $"{Utils.IntToString(donateVO.donatedToday + gold)}/{Utils.IntToString(donateVO.donateLimit)}";
        lbPlayerDonate.Text = gold == 0 ? text : $"[00FF00]{text}[-]";

        float ShareOfLimit(int amount) => donateVO.donateLimit < 1 ? 0 : (float)amount / donateVO.donateLimit;
    }

    private void onDonateClick()
    {
        if (SelectedBuildingData == null)
            return;
        SoundHelper.PlaySFX(SoundName.GVG_BUILDING_DONATE);
        GvGProxy.Instance?.Donate(itemList, SelectedBuildingData.index, donateVO.donateId);
    }
}
