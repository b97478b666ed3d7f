namespace Game.App.Framework;

/// <summary>The framework's model in a form that can be dropped, so that a restart begins with an empty one.</summary>
public sealed class ZFMVC_Model() : Model
{
    public static ZFMVC_Model Instance => (ZFMVC_Model)(instance ??= new ZFMVC_Model());

    public static void OnDestroy() => instance = null;
}
