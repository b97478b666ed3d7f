namespace Game.Ui.Visuals;

/// <summary>Holds particles that belong to no screen, on a layer and a camera of their own.</summary>
public sealed class WorldParticleManager : BaseSceneSingleton<WorldParticleManager>
{
    private const string LayerName = "Particles";

    private ViewObject paricleContainer = null!;

    public Camera particleCamera { get; private set; } = null!;

    public ViewObject CreateParticle(ViewObject template, bool show)
    {
        var particle = template.Copy(paricleContainer);
        particle.Active = show;
        return particle;
    }

    public ViewObject[] CreateParticle(ViewObject[] templates, bool show) =>
        Array.ConvertAll(templates, template => CreateParticle(template, show));

    public void AddParticle(ViewObject particle) => particle.SetParent(paricleContainer);

    protected override void Created()
    {
        int layer = Layers.Find(LayerName);
        particleCamera = Object.Find("Camera")?.Get<Camera>() ?? MakeCamera();
        particleCamera.LayerMask = 1 << layer;
        paricleContainer = new ViewObject("ParicleContainer", Object) { Layer = layer };
    }

    private Camera MakeCamera()
    {
        var camera = new ViewObject("Camera", Object).Add<Camera>();
        camera.Depth = 100;
        camera.TakesTouches = false;
        return camera;
    }
}
