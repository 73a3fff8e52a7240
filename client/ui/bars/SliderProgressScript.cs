namespace Tessaroon.Client;

/// <summary>The experience bar of a level-up. Its front bar runs from wherever it is, up or down through any number of levels.</summary>
public sealed class SliderProgressScript : Component
{
    /// <summary>About two frames, in which the player sees the full or the empty bar.</summary>
    private const float LevelPause = 0.035f;

    public Slider Slider_qian = null!;

    /// <summary>The stored state's fill, which belongs to the stored level only.</summary>
    public SceneObject? SliderFill;

    public Text? Text_Slider;
    public Text? Text_Level;
    public ClipPlayer? Text_AddLevelAnim;
    public float totalAnimTime = 0.7f;

    // What each level above the stored one asks for. Those of earlier calls stay, for the way back down.
    private readonly List<int> requirements = [];
    private Tween? tween;
    private int endExp;
    private float secondsEach;

    public int CurLevel { get; private set; }

    /// <summary>How many levels above the stored one the goal lies.</summary>
    public int CurLevelChange { get; private set; }

    /// <summary>How many levels above the stored one the bar is now.</summary>
    public int CurChangedLevel { get; private set; }

    public bool IsMax { get; private set; }
    public bool IsMaxLevel { get; private set; }

    /// <summary>Starts from the stored state, which the slider on this object shows.</summary>
    public void Init()
    {
        StopAnim();
        CurChangedLevel = 0;
        CurLevelChange = 0;
        IsMax = false;
        IsMaxLevel = false;
        requirements.Clear();
        Slider_qian.Value = Get<Slider>()?.Value ?? 0;
        SliderFill?.Active = true;
    }

    /// <param name="addListHeroConf">The requirement of each level that is passed.</param>
    public void PlayNewAnim(
        int curLevelChange, int startExp, int startTotalExp, int endExp, int endTotalExp, int curLevel,
        List<int> addListHeroConf, bool isMax)
    {
        if (IsMax && isMax) return;
        if (requirements.Count == 0 && startTotalExp > 0) Slider_qian.Value = (float)startExp / startTotalExp;
        CurLevel = curLevel;
        CurLevelChange = Math.Max(curLevelChange, 0);
        IsMax = isMax;
        IsMaxLevel = false;
        this.endExp = endExp;
        for (var level = 0; level <= CurLevelChange; level++)
        {
            if (level == requirements.Count) requirements.Add(0);
            if (level < CurLevelChange) requirements[level] = addListHeroConf.ElementAtOrDefault(level);
            else requirements[level] = isMax ? 0 : endTotalExp;
        }

        secondsEach = totalAnimTime / (Math.Abs(CurLevelChange - CurChangedLevel) + 1);
        StopAnim();
        PlaySegment(0);
    }

    public void StopAnim() => tween?.Kill();

    private void PlaySegment(float pause)
    {
        var direction = Math.Sign(CurLevelChange - CurChangedLevel);
        var required = requirements[CurChangedLevel];
        Text_Level?.Value = $"{CurLevel + CurChangedLevel}";
        SliderFill?.Active = CurChangedLevel == 0;
        if (required == 0 && direction == 0)
        {
            IsMaxLevel = true;
            Slider_qian.Value = 1;
            Text_Slider.SetI18N("UI_Window_HeroLevelUp_13");
        }
        else if (required == 0)
        {
            ChangeLevel(direction);
        }
        else
        {
            var goal = direction switch { 0 => endExp, > 0 => required, _ => 0 };
            tween = Tweens.Value(this, Slider_qian.Value * required, goal, secondsEach, exp => Show(exp, required))
                .Eased(Ease.Linear).After(pause).Then(() => ChangeLevel(direction));
        }
    }

    private void ChangeLevel(int direction)
    {
        if (direction == 0) return;
        CurChangedLevel += direction;
        Slider_qian.Value = direction > 0 ? 0 : 1;
        if (direction > 0 && Text_AddLevelAnim is { Clips: [var clip, ..] }) Text_AddLevelAnim.Play(clip.Name);
        PlaySegment(LevelPause);
    }

    private void Show(float exp, int required)
    {
        Slider_qian.Value = exp / required;
        Text_Slider?.Value = $"{(int)exp}/{required}";
    }
}
