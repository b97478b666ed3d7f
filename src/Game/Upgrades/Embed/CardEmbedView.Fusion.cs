namespace Game.Upgrades.Embed;

// The second panel: several stones become one of the next kind.
public partial class CardEmbedView
{
    public const int MostFused = 99;

    /// <summary>How much faster each beat of a held button counts.</summary>
    private const float Acceleration = 1.1f;

    public ViewObject objFuseContent = null!;

    /// <summary>One for each recipe, with a child "icon".</summary>
    public ViewObject[] objFuseItems = [];

    public ViewObject fuseHighlight = null!;
    public UILongPresser buttonPlus = null!;
    public UILongPresser buttonMinus = null!;
    public Label labelFuseNum = null!;
    public ItemIcon otaFuseCostTex = null!;
    public Label fuseCostNum = null!;
    public PictureButton buttonFuse = null!;
    public FuseItemResultView fuseResultView = null!;

    private GDS_FuseStone? curFuse;
    private int fuseCount = 1;

    /// <summary>How many of the chosen stone the player's stock would make.</summary>
    private int Affordable => curFuse is { source_cost: > 0 } ? Items.GetItemCount(curFuse.source_stone) / curFuse.source_cost : 0;

    private int MostNow => Math.Clamp(Affordable, 1, MostFused);

    public void OnFuseFinish()
    {
        OnCardStorageUpdate();
        if (curFuse != null)
            fuseResultView.SetContent(curFuse, fuseCount);
    }

    protected override void Created()
    {
        base.Created();
        buttonPlus.updateHandler += (_, beat) => SetFuseCount(Math.Min(fuseCount + StepOf(beat), MostNow));
        buttonMinus.updateHandler += (_, beat) => SetFuseCount(Math.Max(fuseCount - StepOf(beat), 1));
    }

    private static int StepOf(SimpleEventArgs beat) => (int)MathF.Min(MathF.Pow(Acceleration, (int)beat.data!), MostFused);

    private void BindRecipes()
    {
        GDS_FuseStone[] recipes = [.. GDSProxy.Instance.gdsVO?.fuseStone?.Values.OfType<GDS_FuseStone>() ?? []];
        foreach (var (item, recipe) in objFuseItems.Zip(recipes))
        {
            item.Find("icon")!.Get<ItemIcon>()!.ShowItem(recipe.target_stone);
            TouchEvents.Of(item).Click = _ => SetFuseContent(item, recipe);
        }

        if (curFuse == null && recipes.Length > 0)
            SetFuseContent(objFuseItems[0], recipes[0]);
    }

    private void SetFuseContent(ViewObject item, GDS_FuseStone recipe)
    {
        if (recipe == curFuse)
            return;
        curFuse = recipe;
        otaFuseCostTex.ShowItem(recipe.source_stone);
        fuseHighlight.LocalPosition = item.LocalPosition with { Z = fuseHighlight.LocalPosition.Z };
        SetFuseCount(1);
    }

    private void SetFuseCount(int count)
    {
        fuseCount = count;
        labelFuseNum.Text = Utils.IntToString(count);
        fuseCostNum.Text = CommonReward.Amount((curFuse?.source_cost ?? 0) * count);
        UpdateFuseButtonState();
    }

    private void UpdateFuseButtonState()
    {
        bool canPay = Affordable >= fuseCount;
        fuseCostNum.Color = canPay ? Color.White : Means.Lacking;
        buttonFuse.isEnabled = objCardContent.Active || canPay;
        buttonMinus.Get<PictureButton>()!.isEnabled = fuseCount > 1;
        // After a fusion the stock may not suffice for this count, and the button leads down to what can still be made.
        buttonPlus.Get<PictureButton>()!.isEnabled = fuseCount != MostNow;
    }

    private void OnButtonFuseClicked()
    {
        if (objCardContent.Active)
            ShowPanel(isFusing: true);
        else if (curFuse != null)
            Items.fuseItem(curFuse.target_stone, fuseCount);
    }
}
