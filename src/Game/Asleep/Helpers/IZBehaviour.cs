namespace Game.Asleep.Helpers;

/// <summary>Something that wants to be called regularly without being part of a scene; see <see cref="ZBehaviourMgr"/>.</summary>
public interface IZBehaviour
{
    void ZUpdate();

    void ZLoopHalfSecond();
}
