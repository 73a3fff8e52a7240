namespace Tessaroon.Rows;

/// <summary>The steps of guides in their order, each with its words, its target and its jump under the number of the step.</summary>
internal abstract class GuideRowSet : RowSet
{
    protected const string Lia = "Lia", Basko = "Basko", Pippa = "Pippa", Maud = "Maud", Henk = "Henk", Odo = "Odo", Nobody = "";

    /// <summary>Where the hand comes from, if not from above.</summary>
    protected const int FromLeft = 90, FromBelow = 180;

    private const int Left = 1, Right = 2, Middle = 3;

    /// <summary>How high the hole over a plot is, so that the sign above it fits in.</summary>
    private const float WithSign = 1.4f;

    private ConfGuideClient? before;

    /// <summary>Where a guide goes on that was left at the steps that follow.</summary>
    protected int SafePoint { get; set; }

    /// <summary>A step follows the one before it, unless <see cref="End"/> stands between them.</summary>
    protected virtual ConfGuideClient Step(int sn, int type)
    {
        var step = new ConfGuideClient { sn = sn, type = type, returnId = SafePoint };
        before?.nextId = sn;
        before = step;
        Add(step);
        return step;
    }

    protected void End() => before = null;

    protected ConfGuideClient Talk(int sn, string speaker, Words words, string picture = "", bool onTheRight = false)
    {
        var step = Step(sn, GuideSteps.Dialog);
        var side = onTheRight ? Right : Left;
        Say(step, speaker, words, Placing.Talk, speaker == Nobody ? Middle : side, picture);
        return step;
    }

    /// <summary>Waits for a tap on something in a window; 0 is the main interface, 2 the fight.</summary>
    /// <param name="bans">The tap only answers the step, and does nothing else.</param>
    /// <param name="ends">The tap ends the step. Otherwise what it sets off does.</param>
    protected ConfGuideClient Tap(int sn, int window, string path, bool bans = false, bool ends = false)
    {
        var step = Step(sn, GuideSteps.Tap);
        step.isClickToNext = bans || ends;
        Aim(step, window, path, bans);
        return step;
    }

    protected ConfGuideClient TapPlot(int sn, int plot)
    {
        var step = Step(sn, GuideSteps.Tap);
        step.guideTargetId = sn;
        Add(new ConfGuideTarget { sn = sn, findType = 2, checkItemValue = [plot], maskScaleX = 1, maskScaleY = WithSign });
        return step;
    }

    /// <param name="scale">Of the hole against the target.</param>
    protected void Aim(ConfGuideClient step, int window, string path, bool bans = false, float scale = 1)
    {
        step.guideTargetId = step.sn;
        Add(new ConfGuideTarget
        {
            sn = step.sn, findType = 1, checkItemValue = [window], pathStr1 = path, isBanFunction = bans ? 1 : 0, maskScaleX = scale, maskScaleY = scale,
        });
    }

    protected ConfGuideClient GoToBuilding(int sn, int building)
    {
        var step = Step(sn, GuideSteps.GoToBuilding);
        Jump(step, new() { jumpType = 2, jumpBuilding = building });
        return step;
    }

    protected ConfGuideClient GoToPlot(int sn, int plot)
    {
        var step = Step(sn, GuideSteps.GoToPlot);
        Jump(step, new() { jumpType = 1, moveType = 2, jumpGridId = plot });
        return step;
    }

    protected ConfGuideClient Fight(int sn, int level)
    {
        var step = Step(sn, GuideSteps.BeginFight);
        Jump(step, new() { jumpType = 5, turnToDungeonId = level });
        return step;
    }

    protected void Jump(ConfGuideClient step, ConfGuideJump jump)
    {
        step.jumpId = jump.sn = step.sn;
        Add(jump);
    }

    /// <summary>Has the step begin with a change.</summary>
    /// <returns>The key of its row.</returns>
    protected int Do(ConfGuideClient step, string function, params int[] values)
    {
        var sn = (step.sn * 10) + step.onBecomeFuncId.Length;
        Add(new ConfGuideSpecialFunc { sn = sn, func = function, objectiveParam1 = values });
        step.onBecomeFuncId = [.. step.onBecomeFuncId, sn];
        return sn;
    }

    /// <summary>Words beside a target. The placing keeps the speaker clear of it.</summary>
    protected void Say(ConfGuideClient step, string speaker, Words words, Placing placing) => Say(step, speaker, words, placing, Left, "");

    protected static string NameKey(string speaker) => speaker == Nobody ? "" : $"guide_name_{speaker.ToLowerInvariant()}";

    private void Say(ConfGuideClient step, string speaker, Words words, Placing placing, int side, string picture)
    {
        step.dialogId = step.sn;
        var row = new ConfGuideDialog
        {
            sn = step.sn, msg = Text($"guide_msg_{step.sn}", words), msgPos = side, msgPosY = placing.WordsY,
            dialogAnim = 1, dialogBg = picture,
        };
        if (side == Right)
        {
            row.rightRoleRes = speaker;
            row.rightRoleName = NameKey(speaker);
        }
        else
        {
            row.leftRoleRes = speaker;
            row.leftRoleName = NameKey(speaker);
        }

        row.leftRoleScale = placing.Scale;
        row.leftRolePosX = -placing.X;
        row.leftRolePosY = placing.FeetY;
        row.rightRoleScale = placing.Scale;
        row.rightRolePosX = placing.X;
        row.rightRolePosY = placing.FeetY;
        Add(row);
    }

    /// <summary>Where the speaker's feet and the middle of the words are, from the middle of the screen.</summary>
    protected readonly record struct Placing(int WordsY, float X, float FeetY, float Scale)
    {
        public static readonly Placing Talk = new(250, 205, -600, 2.8f);

        /// <summary>For a speaker with a big tool and nobody beside him.</summary>
        public static readonly Placing Alone = Talk with { X = 170 };

        /// <summary>For a target at the lower edge.</summary>
        public static readonly Placing Tall = Talk;

        /// <summary>For a target in the middle or below it.</summary>
        public static readonly Placing High = new(560, 330, 330, 1.7f);

        /// <summary>For a target in the upper half.</summary>
        public static readonly Placing Low = new(-480, 330, -800, 1.9f);

        /// <summary>Between a big picture and the button at the lower edge.</summary>
        public static readonly Placing UnderAPrize = new(-390, 330, -620, 1.7f);
    }
}
