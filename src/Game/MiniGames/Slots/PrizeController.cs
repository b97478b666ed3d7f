namespace Game.MiniGames.Slots;

/// <summary>The shop's prizes, gliding down without end.</summary>
public sealed class PrizeController : Component
{
    private const float speed = 0.3f;
    private const int MostEntries = 6;

    /// <summary>From top to bottom, evenly spaced.</summary>
    public List<PrizeSlot> slots = [];

    private List<ExchangeItemVO> itemsCache = [];
    private Vector3 rest;
    private Vector3 firstSlot;
    private float moveTheardhold;
    private float moveDelta;
    private int moveDis;

    public void SetPrizeItemContent(List<ExchangeItemVO>? items)
    {
        if (items == null)
            return;
        itemsCache = [.. items.Where(entry => !SlotMachineProxy.SellsGems(entry)).Take(MostEntries)];
        Fill();
    }

    protected override void Created()
    {
        rest = LocalPosition;
        firstSlot = slots[0].LocalPosition;
        moveTheardhold = firstSlot.Y - slots[1].LocalPosition.Y;
    }

    protected override void Enabled() => Fill();

    protected override void Frame()
    {
        moveDelta += speed;
        LocalPosition = rest - Vector3.UnitY * moveDelta;
        if (moveDelta > moveTheardhold * moveDis)
            slots[^(moveDis++ % slots.Count + 1)].LocalPosition += Vector3.UnitY * moveTheardhold * slots.Count;
    }

    protected override void Disabled()
    {
        (LocalPosition, moveDelta, moveDis) = (rest, 0, 0);
        foreach ((int place, var slot) in slots.Index())
            slot.LocalPosition = firstSlot - Vector3.UnitY * moveTheardhold * place;
    }

    private void Fill()
    {
        if (itemsCache.Count == 0)
            return;
        foreach ((int place, var slot) in slots.Index())
            slot.Show(itemsCache[place % itemsCache.Count]);
    }
}
