namespace LocalServer.Cards;

/// <summary>One form of a card. All its forms share the base card's name, figure, stars and skill.</summary>
/// <param name="EvolveLevel">1 for the first form.</param>
public sealed record CardData(int BaseId, int EvolveLevel, StarWorth Worth)
{
    private const int Rare = 7;

    private static readonly double[] FormFactors = [1, 1.3, 1.65, 2.05];

    public int Id => IdOf(BaseId, EvolveLevel);

    /// <summary>The name in English.</summary>
    public required string Name { get; init; }

    public required string Story { get; init; }

    public required int Clan { get; init; }

    public required CardBuild Build { get; init; }

    /// <summary>1 for a man, 2 for a woman, 0 for everything else.</summary>
    public required int Gender { get; init; }

    public required int SkillId { get; init; }

    /// <summary>Made to be fed to other cards. The client knows these by their ids too.</summary>
    public bool IsLesson => BaseId is >= 1001 and <= 1003 or >= 91005 and <= 91008;

    public int MaxEvolveLevel => IsLesson ? 1 : Worth.Forms;

    /// <summary>The form it evolves into, or 0.</summary>
    public int NextId => EvolveLevel < MaxEvolveLevel ? IdOf(BaseId, EvolveLevel + 1) : 0;

    public int Star => Worth.Stars;

    public int Cost => Worth.Cost;

    public int MaxLevel => 10 + 5 * Star + 5 * (EvolveLevel - 1);

    public int ImageId => Id;

    /// <summary>1 for art in layers.</summary>
    public int ImageKind => CardLook.HasLayers(Star) ? 1 : 0;

    /// <summary>1, a golden border, for rare cards and for those that have come as far as they can.</summary>
    public int BorderType => Star >= Rare || (EvolveLevel > 1 && NextId == 0) ? 1 : 0;

    /// <summary>Health at level 1.</summary>
    public int Hp => (int)(Worth.Health * Build.Health() * FormFactors[EvolveLevel - 1]);

    /// <summary>Attack at level 1.</summary>
    public int Attack => (int)(Worth.Attack * Build.Attack() * FormFactors[EvolveLevel - 1]);

    public int Speed => Build.Speed() + Star / 3;

    public int HpAt(int level) => Growth.At(level, Hp, Build.HealthGrowth());

    public int AttackAt(int level) => Growth.At(level, Attack, Build.AttackGrowth());

    /// <summary>Gold that selling it brings.</summary>
    public int PriceAt(int level) => (int)(Worth.Price * Growth.PriceFactor(level) * EvolveLevel);

    /// <summary>The base id, followed by "0000" for the second form, "0001" for the third and so on.</summary>
    private static int IdOf(int baseId, int form) => form == 1 ? baseId : baseId * 10000 + form - 2;
}
