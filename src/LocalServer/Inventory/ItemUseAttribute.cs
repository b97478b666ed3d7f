namespace LocalServer.Inventory;

/// <summary>Marks the <see cref="ItemEffect"/> of the items of a kind. Items of a kind without one can't be used.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class ItemUseAttribute(string kind) : Attribute
{
    public string Kind => kind;
}

/// <summary>Does what this many of an item do; they are spent already. Returns what came out of them, which it has given.</summary>
public delegate Goods[] ItemEffect(Player player, ItemData item, int count);
