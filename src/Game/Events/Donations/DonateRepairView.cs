namespace Game.Events.Donations;

/// <summary>The cards of an ended donation, to be completed or refunded.</summary>
public sealed class DonateRepairView : Component, IShowView
{
    public DonateRepairItem[] allDonateRepairs = [];

    [SetByCode, NotCopied]
    public Action<bool>? OnShow { get; set; }

    public void ShowView(bool show)
    {
        SetActive(show);
        OnShow?.Invoke(show);
    }

    public void SetContent(DonateRepairVO repairs, int finishTimes)
    {
        for (int i = 0; i < allDonateRepairs.Length; i++)
            allDonateRepairs[i].SetContent(repairs.donateCards?.ElementAtOrDefault(i), finishTimes);
    }

    public void Refresh(DonateRepairItemVO repair, int finishTimes) =>
        Array.Find(allDonateRepairs, row => row.Repair?.cardId == repair.cardId)?.SetContent(repair, finishTimes);

    private void OnClose() => ShowView(false);
}
