using System.Collections;

namespace Game.Battle.Effects;

/// <summary>Plays the effects, numbers, missiles and clips of a squad or a boss, with their sounds.</summary>
public sealed class AniArmy : Component
{
    private const string Fireball = "SilenceFireball";
    private const string IceArrow = "FreezeIceArrow";
    private const string Thunder = "StunThunder";

    private const float AimTime = 0.5f;
    private const float FlightTime = 0.5f;

    // A number stands over whoever is hit for a moment, and then makes way for their faces.
    private const float NumberStays = 0.14f;
    private const float NumberMoves = 0.12f;

    // As the effect is drawn.
    private const float LightningLength = 420;

    private const float FirstLight = 0.35f;

    private static readonly Color Healed = Color.Parse("#7DFF6B");
    private static readonly Color Hurt = Color.Parse("#FF5546");

    public EffectObject? ani_use_addhp;
    public EffectObject? ani_use_cuthp;
    public EffectObject? ani_use_buff;
    public EffectObject? ani_use_debuff;
    public EffectObject? ani_use_rivive;

    /// <summary>The hit that the owner takes.</summary>
    public EffectObject? ani_use_attack;

    public EffectObject? ani_use_stun;
    public EffectObject? ani_use_silence;
    public EffectObject? ani_use_freeze;
    public EffectObject? ani_use_avoidMagic;
    public FadingText? ani_blood;
    public ArmySkill? ani_combo;

    /// <summary>Where numbers appear, and where they stay to be read.</summary>
    public Vector3 numberFrom, numberTo;

    /// <summary>Holds impacts and missiles.</summary>
    public ViewObject go_missiles = null!;

    /// <summary>The owner's clips.</summary>
    [SetByCode] public ClipPlayer? ani_army_action;

    /// <summary>When off, nothing but impacts and missiles is played.</summary>
    [SetByCode] public bool valid = true;

    public void PlayAni_Use_AddHP() => Play(ani_use_addhp, SoundName.ON_COMBAT_HEAL);

    public void PlayAni_Use_CutHP() => Play(ani_use_cuthp, SoundName.ON_COMBAT_DEBUFF);

    public void PlayAni_Use_Buff() => Play(ani_use_buff, SoundName.ON_COMBAT_BUFF);

    public void PlayAni_Use_Debuff() => Play(ani_use_debuff, SoundName.ON_COMBAT_DEBUFF);

    public void PlayAni_Use_Revive() => Play(ani_use_rivive);

    /// <param name="sparks">The colour of what the blow throws off.</param>
    public void PlayAni_Attack(Color sparks)
    {
        ani_use_attack?.Sparks = sparks;
        Play(ani_use_attack);
    }

    public void PlayAni_Use_Stun() => Play(ani_use_stun, SoundName.ON_BATTLE_SKILL_STUN);

    public void PlayAni_Use_Silence() => Play(ani_use_silence, SoundName.ON_BATTLE_SKILL_SILENCE);

    public void PlayAni_Use_Freeze() => Play(ani_use_freeze, SoundName.ON_BATTLE_SKILL_FREEZE);

    public void PlayAni_Use_AvoidMagic() => Play(ani_use_avoidMagic, SoundName.ON_BATTLE_SKILL_SHIELD);

    /// <summary>Heal or hurt, by the sign.</summary>
    public void PlayAni_HealthChange(long change)
    {
        if (change > 0)
            PlayAni_Use_AddHP();
        else if (change < 0)
            PlayAni_Use_CutHP();
    }

    /// <summary>Turns the owner's next attack to a point of the world.</summary>
    public void AimAt(Vector3 target) => ani_army_action?.GetInChildren<Lunge>(hiddenToo: true)?.Aim(Position, target);

    public void PlayAni_ArmyAction(string clip)
    {
        if (valid)
            ani_army_action?.Play(clip);
    }

    public void PlayAni_ShowComboInfo(PkSkill combo, string actor)
    {
        if (valid)
            ani_combo?.ShowSkill(combo, actor, combo: true);
    }

    public void PlayAni_AddHP_Text(long change, Weight weight)
    {
        if (!valid || ani_blood == null)
            return;

        string number = Utils.IntToString(change);
        float size = weight switch
        {
            Weight.Heavy => 1.5f,
            Weight.Solid => 1.1f,
            _ => 0.85f,
        };
        ani_blood.LocalScale = new Vector3(size, size, 1);
        ani_blood.LocalPosition = numberFrom;
        Tween.Move(ani_blood.Object, numberTo, NumberMoves).Delay(NumberStays).Ease(Ease.OutQuad);
        ani_blood.SetActive(true);
        ani_blood.PlayAni(change > 0 ? "+" + number : number, change > 0 ? Healed : Hurt);
    }

    /// <summary>Numbers take the same time at any speed. What comes next may be earlier, and needs their place.</summary>
    public void HideNumber()
    {
        ani_blood?.ani?.Stop();
        ani_blood?.SetActive(false);
    }

    /// <summary>The impact of a missile of this name.</summary>
    public void ShowSkillEffect(string name)
    {
        string? impact = name switch
        {
            Thunder => "eff_electric_shock",
            Fireball => "eff_explosion",
            IceArrow => "eff_ice_shock",
            _ => null,
        };
        if (impact != null)
            Launch(impact);
    }

    /// <summary>Sends a missile, or else a bolt, to each of these points of the world. It takes the same time at any speed.</summary>
    public void PlayAttackAnim(string name, IEnumerable<Vector3> targets)
    {
        foreach (var point in targets)
        {
            var target = go_missiles.ToLocalPoint(point) with { Z = 0 };
            if (name is Fireball or IceArrow)
                StartRoutine(Fly(Launch(name == Fireball ? "eff_fireball" : "eff_ice_arrow").Object, target));
            else
                Strike(Launch("eff_lightning").Object, target);
        }
    }

    /// <summary>Sends a light from one point of the world to each of several others.</summary>
    public void SendLights(Vector3 from, IEnumerable<Vector3> targets, Color colour, float seconds)
    {
        if (!valid)
            return;

        var start = go_missiles.ToLocalPoint(from) with { Z = 0 };
        foreach (var point in targets)
        {
            var target = go_missiles.ToLocalPoint(point) with { Z = 0 };
            var light = EffectObject.CreateEffectObj("eff_light", go_missiles);
            light.Sparks = colour;
            light.LocalPosition = start;
            Point(light.Object, target - start);
            light.Play();

            // At first it would hide whoever sends it.
            light.LocalScale = new Vector3(FirstLight, FirstLight, 1);
            Tween.Scale(light.Object, Vector3.One, seconds).Ease(Ease.InQuad);
            Tween.Move(light.Object, target, seconds).Ease(Ease.InQuad).OnDone(light.Object.Destroy);
        }
    }

    public void Reset()
    {
        HideNumber();
        ani_combo?.Collapse();
        valid = true;
    }

    private static void Point(ViewObject holder, Vector3 direction) =>
        holder.LocalAngles = new Vector3(0, 0, float.RadiansToDegrees(MathF.Atan2(-direction.X, direction.Y)));

    private static IEnumerator Fly(ViewObject missile, Vector3 target)
    {
        Point(missile, target);
        yield return Wait.Seconds(AimTime);

        Tween.Move(missile, target, FlightTime).OnDone(missile.Destroy);
    }

    // A bolt strikes downwards from its holder.
    private static void Strike(ViewObject bolt, Vector3 target)
    {
        Point(bolt, -target);
        bolt.LocalScale = new Vector3(1, target.Length() / LightningLength, 1);
    }

    private EffectObject Launch(string effect)
    {
        var holder = EffectObject.CreateEffectObj(effect, go_missiles);
        holder.Play();
        holder.CallLater(holder.Object.Destroy, holder.LifeSeconds);
        return holder;
    }

    private void Play(EffectObject? effect, string? sound = null)
    {
        if (!valid || effect == null)
            return;

        effect.Play();
        SoundHelper.PlaySFX(sound);
    }
}
