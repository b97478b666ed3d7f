using System.Collections;

namespace Game.Ui.Motion;

/// <summary>A shower of icons that fly to a counter.</summary>
public sealed class ItemFlyControl : Component
{
    private const int creatCount = 100;
    private const int FewestItems = 10;

    public ItemFly prefab_itemFly = null!;

    private readonly List<ItemFly> arr_itemFly = [];

    /// <summary>
    /// Lets this many icons fly to a place in the world. False, and nothing is shown, when that is too few for a shower. The
    /// action always comes once: with more icons than there are, the last of those that fly calls it.
    /// </summary>
    public bool ShowRewardItemFly(int count, Vector3 target, Action? finish)
    {
        int flying = Math.Min(count, arr_itemFly.Count);
        if (count < FewestItems || flying == 0)
            return false;
        foreach (var item in arr_itemFly)
            item.PlayAnim(flying, target, finish);
        return true;
    }

    protected override void Enabled() => StartRoutine(MakeItems());

    protected override void Disabled()
    {
        foreach (var item in arr_itemFly)
            item.ShowItem(false);
    }

    // One a frame, so that the screen opens without a halt.
    private IEnumerator MakeItems()
    {
        while (arr_itemFly.Count < creatCount)
        {
            var item = prefab_itemFly.Copy(Object);
            item.SetActive(true);
            item.MIndex = arr_itemFly.Count;
            arr_itemFly.Add(item);
            yield return null;
        }
    }
}
