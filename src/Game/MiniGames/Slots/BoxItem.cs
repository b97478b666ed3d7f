using System.Collections;

namespace Game.MiniGames.Slots;

/// <summary>A reel: five cells that move down, the lowest going back to the top with the next symbol. The pay line is at height 0.</summary>
public sealed class BoxItem : Component
{
    private const int itemCount = 5;
    private const float rollSpeed = 35;
    private const float rollThreaHold = 150;
    private const float TopCell = 300;
    private const float NoWinOffset = -85;
    private const float Overshoot = -20;
    private const float ReleaseDistance = 200;

    public SingleItem sigleItemPrefab = null!;

    /// <summary>Its place in the machine, from 1.</summary>
    [SetByCode] public int BoxIndex;

    /// <summary>It turns at full speed until this is cleared.</summary>
    [SetByCode] public bool WaitForResult;

    /// <summary>From top to bottom.</summary>
    private readonly List<SingleItem> arr_AllItems = [];

    private List<SlotMachineConfigEntity> mConfig = [];
    private int currentIndex;
    private int configIndex;
    private int resultIndex;
    private bool bingo;
    private bool inRoll;
    private bool fisetSet;

    /// <summary>It is close to its stop; gives <see cref="BoxIndex"/>.</summary>
    public event Action<int>? RollStopEvent;

    public event Action<bool>? OnRollEndEvent;

    private float Height
    {
        get => LocalPosition.Y;
        set => LocalPosition = LocalPosition with { Y = value };
    }

    private float StopOffset => bingo ? 0 : NoWinOffset;

    public void SetOrder(List<SlotMachineConfigEntity> order)
    {
        mConfig = order;
        if (fisetSet || order.Count == 0)
            return;
        fisetSet = true;
        for (int i = itemCount - 1; i >= 0; i--)
            ShowEntry(arr_AllItems[i], configIndex++);
    }

    public void Roll()
    {
        if (!WaitForResult)
            StartRoutine(Turn());
    }

    public void SetResult(SlotMachineConfigEntity? entity)
    {
        if (string.IsNullOrEmpty(entity?.type))
            (bingo, resultIndex) = (false, Dice.Shared.Next(mConfig.Count));
        else if (mConfig.FindIndex(entry => entry.type == entity.type) is >= 0 and int index)
            (bingo, resultIndex) = (true, index);
    }

    protected override void Created()
    {
        for (int i = 0; i < itemCount; i++)
        {
            arr_AllItems.Add(sigleItemPrefab.Copy(Object));
            arr_AllItems[i].SetActive(true);
        }

        ResetPosition();
    }

    protected override void Enabled() => arr_AllItems.ForEach(cell => ShowEntry(cell, cell.ConfigIndex));

    protected override void Disabled()
    {
        WaitForResult = false;
        if (inRoll)
        {
            for (int i = 0; i < itemCount; i++)
                arr_AllItems[^(i + 1)].ConfigIndex = resultIndex + i - 1;
        }

        inRoll = false;
        ResetPosition();
    }

    /// <summary>Looks just like the last stop, with small numbers again.</summary>
    private void ResetPosition()
    {
        foreach ((int place, var cell) in arr_AllItems.Index())
            cell.LocalPosition = new Vector3(0, TopCell - rollThreaHold * place, 0);
        Height = rollThreaHold + StopOffset;
    }

    private IEnumerator Turn()
    {
        ResetPosition();
        (currentIndex, configIndex, resultIndex, bingo) = (0, 0, 0, false);
        inRoll = WaitForResult = true;
        while (WaitForResult)
        {
            MoveTo(Height - rollSpeed);
            yield return null;
        }

        // Five more cells come in from the top, and the second of them ends on the line.
        configIndex = resultIndex - 1;
        float stop = -rollThreaHold * (currentIndex + itemCount - 1) + StopOffset;
        float lowest = stop + Overshoot;
        while (Height - lowest > 5)
        {
            Approach(lowest, speed: 3);
            if (Height - lowest < ReleaseDistance)
                RollStopEvent?.Invoke(BoxIndex);
            yield return null;
        }

        SoundHelper.PlaySFX(SoundName.SLOTMACHINE_DING);
        while (stop - Height > 1)
        {
            Approach(stop, speed: 5);
            yield return null;
        }

        inRoll = false;
        OnRollEndEvent?.Invoke(false);
    }

    private void Approach(float target, float speed) => MoveTo(float.Lerp(Height, target, Math.Min(1, speed * Clock.FrameTime)));

    private void MoveTo(float height)
    {
        Height = height;

        // A slow frame may pass several cells.
        while (Math.Abs(Height) > rollThreaHold * currentIndex)
        {
            var lowest = arr_AllItems[^1];
            arr_AllItems.RemoveAt(itemCount - 1);
            arr_AllItems.Insert(0, lowest);
            lowest.LocalPosition += Vector3.UnitY * rollThreaHold * itemCount;
            currentIndex++;
            ShowEntry(lowest, configIndex++);
        }
    }

    private void ShowEntry(SingleItem cell, int index)
    {
        if (mConfig.Count == 0)
            return;
        cell.ConfigIndex = (index + mConfig.Count) % mConfig.Count;
        cell.SetContent(mConfig[cell.ConfigIndex].type);
    }
}
