namespace Game.Decks.Combos;

/// <summary>An icon of a <see cref="ComboTableView"/>: a combo, a lasting skill with its rounds, or nothing.</summary>
public sealed class ComboItemView : UIClicker
{
    /// <summary>The border.</summary>
    public ViewObject go_bg = null!;

    public Label number_label = null!;

    /// <summary>The picture of a combo.</summary>
    public OTA_Texture ut_icon = null!;

    /// <summary>The picture of a lasting skill.</summary>
    public Picture ut = null!;

    /// <summary>Half a pulse.</summary>
    public TweenScale? aniScale;

    private int nCount;
    private int nMaxCount;

    public ComboItemVO? data { get; private set; }

    /// <summary>The lasting skill on show, or null.</summary>
    public string? mSkillType { get; private set; }

    public int mContinueRound { get; private set; } = 1;

    /// <summary>A number that doesn't count down; 0 for none.</summary>
    public int mFixedRound { get; private set; }

    private ComboTableView? table => GetInParents<ComboTableView>();

    public void SetContent(ComboItemVO? combo, bool showBorder)
    {
        if (aniScale != null)
            aniScale.LocalScale = Vector3.One;
        data = combo;
        SetOtaTexture(combo == null ? null : Utils.IntToString(combo.skill));
        go_bg.Active = showBorder;
        number_label.SetActive(false);
    }

    public void SetOtaTexture(string? skillId)
    {
        ut_icon.Release();
        ut_icon.SetComboIcon(skillId);
    }

    /// <summary>Shows a skill that lasts. A single round has no number.</summary>
    public void SetSkillIcon(string skillType, int rounds, int fixedRound = 0)
    {
        mSkillType = skillType;
        mContinueRound = rounds;
        mFixedRound = fixedRound;
        ut.Path = "Skill/" + skillType;
        ut.SetActive(true);
        go_bg.Active = false;
        if (fixedRound >= 1)
            ShowNumber(fixedRound);
        else if (rounds >= 2)
            ShowNumber(rounds);
    }

    /// <summary>A round has passed: the skill counts down, and goes after its last. With force it goes at once.</summary>
    public void ClearSkillIcon(bool force)
    {
        if (!force && mFixedRound >= 1)
        {
            ShowNumber(mFixedRound);
            return;
        }

        if (!force && mContinueRound > 1)
        {
            ShowNumber(--mContinueRound);
            return;
        }

        mSkillType = null;
        mContinueRound = 1;
        mFixedRound = 0;
        ut.SetActive(false);
        go_bg.Active = false;
        number_label.SetActive(false);
    }

    /// <summary>Pulses, and tells the table when it is over.</summary>
    public void PlayAni(int times)
    {
        if (times <= 0 || aniScale == null)
            return;
        nCount = 0;
        nMaxCount = 2 * times;
        aniScale.ResetToStart();
        aniScale.PlayForward();
    }

    public override void OnSingleClick()
    {
        base.OnSingleClick();
        table?.OnComboClick(this);
    }

    public override void OnLongPressed()
    {
        base.OnLongPressed();
        table?.OnComboLongPress(this);
    }

    public override void OnLongPressOver()
    {
        base.OnLongPressOver();
        table?.OnComboLongPressOver(this);
    }

    private void OnAniEnd()
    {
        if (++nCount < nMaxCount)
            aniScale!.Toggle();
        else
            table?.OnComboAniEnd(this);
    }

    private void ShowNumber(int rounds)
    {
        number_label.Text = Utils.IntToString(rounds);
        number_label.SetActive(true);
    }
}
