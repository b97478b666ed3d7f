namespace Engine.Input;

/// <summary>What players read on a thing tells them which one it is.</summary>
internal static class Words
{
    public static string On(ViewObject thing) => string.Join('\n', thing.GetAll<Label>().Select(static label => label.Text));

    /// <summary>Those of the smallest group that has more than the thing's own, such as the name and the price of a ware.</summary>
    public static string Around(ViewObject thing)
    {
        string own = On(thing);
        string all = own;
        for (var group = thing.Parent; all == own && group != null; group = group.Parent)
            all = On(group);
        return all;
    }
}
