namespace Game.Assets.Pools;

/// <summary>
/// Lets views of the content server take the place of built-in ones: templates for fields of the root container, by the
/// field's name.
/// </summary>
public sealed class PrefabReplaceManager : BaseSingleton<PrefabReplaceManager>
{
    public Dictionary<string, ViewObject>? dic_prefabReplaceMap;

    public void ReplaceAllPrefab()
    {
        foreach ((string module, var template) in dic_prefabReplaceMap ?? [])
        {
            if (module == "")
                Log.Error($"there has mappper's name is null {template.Name}");
            else
                typeof(MainContainer).GetField(module)?.SetValue(MainContainer.instance, GetReplacePrefab(module));
        }
    }

    /// <summary>The view component of the template that was stored under a name.</summary>
    public Component? GetReplacePrefab(string module) => dic_prefabReplaceMap?.GetValueOrDefault(module)?.Components.FirstOrDefault();
}
