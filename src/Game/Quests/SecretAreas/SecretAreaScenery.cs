namespace Game.Quests.SecretAreas;

/// <summary>The statues, trees and fires beside one stretch of the path.</summary>
public class SecretAreaScenery : Component;
