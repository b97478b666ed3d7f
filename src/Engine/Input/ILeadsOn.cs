namespace Engine.Input;

/// <summary>Stands on what may only lead on and cost nothing, as what closes a dialog or goes back.</summary>
public interface ILeadsOn
{
    bool LeadsOn { get; }
}
