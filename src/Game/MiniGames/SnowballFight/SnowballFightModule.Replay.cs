using System.Collections;

namespace Game.MiniGames.SnowballFight;

// Plays back what the server has made of a round. Touch is off meanwhile.
public partial class SnowballFightModule
{
    private const float LongestFlight = 3;
    private const float ThrowBeyond = 0.5f;
    private const float GlowSeconds = 1;

    /// <summary>What this round has won, on its way to the player.</summary>
    private readonly List<RewardEffect> moverList = [];

    private SnowFightEffectManager? effectManager;

    /// <summary>Where the snowballs lie: before the chosen column.</summary>
    private ViewObject? throwers;

    private AttackEffect[] go_AtkEff = [];
    private RewardEffect[] rewardEffects = [];
    private SnowFightHurtEffect[] hurtEffects = [];
    private MonsterAttackEffect[] go_monsterAtkEff = [];
    private int rewardsIndex;
    private int curHurtEffctIndex;

    public void AttackHandler(RoundsVO rounds)
    {
        alreadyCofirmSkill.Clear();

        // Nothing is played back to a player who has left in the meantime.
        if (Object.Shown)
            StartRoutine(IE_AttackHandler(rounds));
        else
            Enter(Stage.CutShort);
    }

    /// <summary>The player has bought hit points.</summary>
    public void UpdateHP(PlayerHpVO hp)
    {
        if (data?.HP is not { } present)
            return;
        StartRoutine(IncreaseHP(hp.current - present.current));
        data.HP = hp;
    }

    /// <summary>One blow: the shield takes what it can.</summary>
    public void EnemyAttack(int attack)
    {
        if (data?.HP is { } hp)
            SetHp(hp.current - Math.Max(0, attack - Math.Max(0, hp.shield)), hp.shield - attack);
    }

    private static int IndexOf(string cell) => Utils.NumberOf(cell) ?? -1;

    private static T Next<T>(T[] pool, ref int index) => pool[index++ % pool.Length];

    private void CollectEffects()
    {
        throwers = Object.Find(EffectFolder + "Attack");
        go_AtkEff = Collect<AttackEffect>("Attack");
        rewardEffects = Collect<RewardEffect>("RewardsEff");
        hurtEffects = Collect<SnowFightHurtEffect>("HurtEff");
        go_monsterAtkEff = Collect<MonsterAttackEffect>("MonsterAttack");
        ShowTarget();
    }

    private T[] Collect<T>(string pool) where T : Component
    {
        T[] effects = [.. Object.Find(EffectFolder + pool)?.GetAll<T>(hiddenToo: true) ?? []];
        foreach (var effect in effects)
            effect.SetActive(false);
        return effects;
    }

    private IEnumerator IE_AttackHandler(RoundsVO reply)
    {
        Enter(Stage.Moving);
        moverList.Clear();
        RemoveAllSkills();
        SetWeapons(reply.weapons);

        if (reply.rounds != null)
        {
            yield return StartRoutine(PlayerRound(reply.rounds));
            yield return seconds;
        }

        ReduceMonsterSleepTime();
        yield return null;

        if (reply.settle?.effect is { } moves)
            yield return StartRoutine(EnemyWakeup(moves));
        if (reply.settle?.settle is { } attacks)
            yield return StartRoutine(EnemyRound(attacks));

        if (moverList.Count > 0)
        {
            yield return Wait.Seconds(0.5f);
            yield return StartRoutine(FlyRewards());
        }

        RoundsEnd(reply.IsFinished);
        Enter(Stage.Still);
    }

    private void SetWeapons(List<WeaponVO>? weapons)
    {
        if (data != null && weapons != null)
            data.weapons = weapons;
        ShowWeapons();
    }

    private IEnumerator PlayerRound(List<PlayerTurnVO> turns)
    {
        foreach (var turn in turns)
        {
            if (turn.effect is { } changes)
            {
                yield return StartRoutine(Throw(changes, turn.damage));
            }
            else if (turn.damage >= 1 && go_AtkEff.Length > 0)
            {
                go_AtkEff[^1].AttackDirection(arr_battleFields[AttackColumn].Position + new Vector3(0, ThrowBeyond, 0));
                SoundHelper.PlaySFX(SoundName.SNOWFIGHT_THROW);
            }

            if (turn.HP != 0)
            {
                yield return StartRoutine(IncreaseHP(turn.HP));
                yield return seconds;
            }

            if (turn.shield != 0)
                yield return StartRoutine(IncreaseShield(turn.shield));
            yield return seconds;
        }
    }

    private IEnumerator Throw(Dictionary<string, FieldVO> changes, int damage)
    {
        int inTheAir = changes.Count;
        int next = 0;
        foreach (var change in changes)
        {
            if (arr_battleFields.ElementAtOrDefault(IndexOf(change.Key)) is not { } field || go_AtkEff.Length == 0)
            {
                inTheAir--;
                continue;
            }

            var ball = Next(go_AtkEff, ref next);
            ball.Data = change;
            ball.callback = (_, _) =>
            {
                inTheAir--;
                SoundHelper.PlaySFX(SoundName.SNOWFIGHT_HIT);
                if (field.mapFieldVO.IsMonster)
                    SetHurtEffect(damage, field.Position);
                UpdateField(change, showReward: false);
            };
            ball.Enter(field.Position);
            SoundHelper.PlaySFX(SoundName.SNOWFIGHT_THROW);
            yield return seconds;
        }

        for (float waited = 0; inTheAir > 0 && waited < LongestFlight; waited += Clock.FrameTime)
            yield return null;
        foreach (var change in changes)
            UpdateField(change, showReward: true);
        yield return seconds;
    }

    private SnowballField? UpdateField(KeyValuePair<string, FieldVO> change, bool showReward)
    {
        int index = IndexOf(change.Key);
        if (arr_battleFields.ElementAtOrDefault(index) is not { } field)
            return null;
        if (index < data?.map?.Count)
            data.map[index] = change.Value;
        field.SetContent(change.Value);
        if (showReward && change.Value.IsReward)
            ShowRewardsEffect(change.Value, field.Position, lab_Hp.Position);
        return field;
    }

    private void SetHurtEffect(int damage, Vector3 position)
    {
        if (hurtEffects.Length == 0)
            return;
        var number = Next(hurtEffects, ref curHurtEffctIndex);
        number.SetPosition(new Vector2(position.X, position.Y));
        number.SetDamageCount(damage);
    }

    private void ShowRewardsEffect(FieldVO cell, Vector3 from, Vector3 to)
    {
        if (rewardEffects.Length == 0)
            return;
        var reward = Next(rewardEffects, ref rewardsIndex);
        reward.SetContent(cell, from, to);
        moverList.Add(reward);
    }

    private void ReduceMonsterSleepTime()
    {
        foreach (var field in arr_battleFields)
        {
            if (field?.mapFieldVO is not { IsMonster: true, InSleep: true } monster)
                continue;
            monster.sleep--;
            if (!monster.InSleep)
                field.PlayerMonsterAnimation(SnowballField.MonsterAnimation.WakeUp);
            field.SetIcon(monster);
        }
    }

    private IEnumerator EnemyWakeup(Dictionary<string, FieldVO> cells)
    {
        foreach (var cell in cells)
            UpdateField(cell, showReward: true)?.PlayerMonsterAnimation(SnowballField.MonsterAnimation.WakeUp);

        yield return null;
    }

    private IEnumerator EnemyRound(List<EnemyAttackVO> attacks)
    {
        foreach (var attack in attacks)
        {
            (int hp, int shield) = (data!.HP!.current + attack.HP, data.HP.shield + attack.shield);
            int blast = attack.source?.Count switch { >= 9 => 2, >= 4 => 1, _ => 0 };
            foreach (int index in attack.source ?? [])
            {
                arr_battleFields.ElementAtOrDefault(index)?.PlayerMonsterAnimation(SnowballField.MonsterAnimation.Attack);
                yield return null;
            }

            yield return Wait.Seconds(1);
            MainContainer.instance?.Shake(0.3f);
            SoundHelper.PlaySFX(SoundName.SNOWFIGHT_HURT);
            effectManager?.PlayEffect(blast, null);
            SetHp(hp, shield);
        }
    }

    private IEnumerator FlyRewards()
    {
        float step = 2 * Clock.FixedStep;
        for (float way = 0; way <= 1; way += step)
        {
            foreach (var reward in moverList)
                reward.Move(way);
            yield return null;
        }

        foreach (var reward in moverList)
        {
            if (reward.Data is { IsAlive: true } cell)
                StartRoutine(IncreaseHP(cell.HP));
            reward.MoveFinished();
        }
    }

    private void RoundsEnd(bool isFinished)
    {
        if (!isFinished)
        {
            CheckHP();
            return;
        }

        SoundHelper.PlaySFX(SoundName.SNOWFIGHT_CLEARED);
        ShowNextConfirmation();
    }

    private IEnumerator IncreaseHP(int count) => Increase(go_health, count, 0);

    private IEnumerator IncreaseShield(int count) => Increase(go_shield, 0, count);

    private IEnumerator Increase(ViewObject glow, int hp, int shield)
    {
        glow.Active = true;
        SoundHelper.PlaySFX(SoundName.SNOWFIGHT_GAIN);
        StartRoutine(IE_SetHP(data!.HP!.current + hp, data.HP.shield + shield));
        yield return Wait.Seconds(GlowSeconds);
        glow.Active = false;
    }

    /// <summary>The figures change at once, and the bar follows.</summary>
    private IEnumerator IE_SetHP(int hp, int shield)
    {
        float before = hpPercent * data!.HP!.current;
        SetHp(hp, shield);
        float after = hpPercent * data.HP.current;
        for (float time = 0; time <= 1; time += Clock.FixedStep)
        {
            slider_hp.Value = float.Lerp(before, after, time);
            yield return null;
        }

        slider_hp.Value = after;
    }

    private void SetHp(int hp, int shield)
    {
        var record = data!.HP!;
        (record.current, record.shield) = (Math.Max(0, hp), Math.Max(0, shield));
        slider_hp.Value = hpPercent * record.current;
        lab_Hp.Text = Utils.IntToString(record.current) + (record.shield == 0 ? "" : $"( {Utils.IntToString(record.shield)} )");
    }
}
