namespace Game.Quests.CityEvents;

/// <summary>The look of an area's row in a city event.</summary>
public sealed class CityEventAreaItemView : Component, IQuestGuest<QuestAreaVO>
{
    public Label Name = null!;
    public Label Description = null!;
    public Label CostValue = null!;
    public ABPPotionIcon APIcon = null!;
    public ItemIcon CurrencyIcon = null!;
    public Slider ProgressPercentageSlider = null!;
    public Label ProgressPercentageValue = null!;

    /// <summary>Stands for an area without end.</summary>
    public ViewObject InfinityProgressGraph = null!;

    public void SetContent(QuestAreaVO area)
    {
        Name.Text = area.extraAreaInfo?.name ?? "";
        Description.Text = area.extraAreaInfo?.des ?? "";
        APIcon.ShowCost(CostValue, area.costAP);
        CityEventCityDetailsView.SetItemIcon(CurrencyIcon, area.extraAreaInfo?.scoreId ?? 0);

        InfinityProgressGraph.Active = area.progress < 0;
        ProgressPercentageSlider.SetActive(area.progress >= 0);
        ProgressPercentageSlider.Value = area.progress / 100f;
        Utils.SetLabel(ProgressPercentageValue, area.progress);
    }
}
