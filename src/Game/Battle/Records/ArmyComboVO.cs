namespace Game.Battle.Records;

/// <summary>A combo that a squad brings into a battle.</summary>
public sealed class ArmyComboVO : ComboItemVO
{
    public string? target;

    /// <summary>The kinds of effect of its skill.</summary>
    public List<string>? skillType;

    /// <summary>Its effect goes on after it has fired, so its icon stays.</summary>
    public bool Lasts => skillType?.Exists(static kind => kind is "HPEffect" or "ATKEffect" or "HPMax" or "ATKMax") == true;
}
