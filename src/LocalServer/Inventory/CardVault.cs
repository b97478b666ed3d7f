using System.Text.Json.Serialization;

namespace LocalServer.Inventory;

/// <summary>Things that belong to the player's account and wait here until they are taken into this realm.</summary>
public sealed class CardVault
{
    /// <summary>A stack for each thing, written as goods are: "1_33:2".</summary>
    public List<string> Content { get; set; } = [];

    /// <summary>Something has come since the player last looked.</summary>
    public bool HasNews { get; set; }

    public Imports Imports { get; set; } = new();

    /// <summary>Something came here in this action because there was no room for it.</summary>
    [JsonIgnore]
    public bool HasOverflow { get; private set; }

    [JsonIgnore]
    public IEnumerable<Goods> Stacks => Content.Select(Goods.Parse);

    public int CountOf(Goods goods) => PlaceOf(goods) is >= 0 and int place ? Goods.Parse(Content[place]).Count : 0;

    /// <summary>Keeps what found no room. The player hears of it with the answer.</summary>
    public void Catch(Goods goods)
    {
        Store(goods);
        HasOverflow = true;
    }

    /// <summary>Cards are named by the id of their form, without an evolve level.</summary>
    public void Store(params ReadOnlySpan<Goods> goods)
    {
        foreach (var one in goods)
        {
            int place = PlaceOf(one);
            if (place < 0)
                Content.Add(one.ToString());
            else
                Content[place] = (one with { Count = Purse.Sum(Goods.Parse(Content[place]).Count, one.Count) }).ToString();
            HasNews = true;
        }
    }

    /// <summary>Takes goods off their stack, or refuses.</summary>
    public void Take(Goods goods)
    {
        int place = PlaceOf(goods);
        int left = place < 0 ? -1 : Goods.Parse(Content[place]).Count - goods.Count;
        Refusal.Unless(left >= 0, ErrorCode.NotThere);
        if (left == 0)
            Content.RemoveAt(place);
        else
            Content[place] = (goods with { Count = left }).ToString();
        Imports.Limit(goods with { Count = left });
    }

    [AddsTo(SharedRecord.PlayerInfo)]
    public static void AddTo(Player player, JsonObject info) =>
        info["globalPackChanged"] = player.Section<CardVault>() is { HasNews: true, Content.Count: > 0 };

    private int PlaceOf(Goods goods) => Content.FindIndex(stack => Goods.Parse(stack) with { Count = goods.Count } == goods);
}
