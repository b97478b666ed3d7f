namespace Game.Decks;

/// <summary>The player's cards and party.</summary>
[StartupModel(9)]
public partial class DeckProxy() : Proxy(NAME), IBootModel
{
    public const string NAME = "DeckProxy";

    void IBootModel.GameDataInstalled(GDSVO data)
    {
        skillGds = data.skill;
        GenerateCardComboList();
    }
}
