namespace LocalServer.Inventory;

/// <summary>Marks the <see cref="Sale"/> of the shop that clients name by this index.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class ShopCounterAttribute(int shopIndex) : Attribute
{
    public int ShopIndex => shopIndex;
}

/// <summary>Sells this many of an entry, or refuses.</summary>
public delegate void Sale(Request request, JsonObject reply, int id, int count);
