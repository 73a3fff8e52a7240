using System.Globalization;

namespace Tessaroon.Client;

/// <summary>Rolls the number in its object's text to a new value. It counts in double precision, so large amounts arrive too.</summary>
public class ScrollNumberAnim : Component
{
    public double CurNumber { get; set; }
    public double EndNumber { get; set; }

    /// <summary>The whole way of the run, in steps.</summary>
    public double SubNumber { get; private set; }

    public float PlayTime { get; set; } = 1;

    /// <summary>Steps for one unit: 10 rolls in tenths.</summary>
    public int NumberDecimal { get; set => field = Math.Max(value, 1); } = 1;

    public string? StrStart { get; set; }
    public string? StrExt { get; set; }
    public Func<double, string>? NumberModFn { get; set; }
    public Action? PlayEnd { get; set; }
    public Action<double>? StepFunc { get; set; }
    public bool IsUpdateText { get; set; }

    /// <summary>Removes this component when a run ends.</summary>
    public bool IsEndDestory { get; set; } = true;

    public bool IsStart { get; protected set; }

    public void Begin(
        double startNumber, double endNumber, float time, string? strExt = null, Action? playEnd = null, Action<double>? stepFunc = null,
        bool isUpdateText = true)
    {
        CurNumber = startNumber;
        StrExt = strExt;
        PlayEnd = playEnd;
        StepFunc = stepFunc;
        IsUpdateText = isUpdateText;
        Run(endNumber, time);
    }

    /// <summary>Rolls on from the number that is shown.</summary>
    public void StartPlay(double endNumber, float time)
    {
        IsUpdateText = true;
        Run(endNumber, time);
    }

    protected string Format(double number) => NumberModFn?.Invoke(number) ?? number.ToString("0.######", CultureInfo.InvariantCulture);

    protected void Write(string number) => Get<Text>()?.Value = StrStart + number + StrExt;

    protected override void OnFrame()
    {
        if (!IsStart || Time.Scale == 0) return;
        var step = PlayTime > 0 ? Math.Truncate(SubNumber / PlayTime * Time.Delta) : SubNumber;
        CurNumber += (step == 0 ? Math.Sign(SubNumber) : step) / NumberDecimal;

        var ends = PlayTime <= 0 || (EndNumber - CurNumber) * Math.Sign(SubNumber) < 1e-9;
        if (ends)
        {
            CurNumber = EndNumber;
            IsStart = false;
            PlayEnd.Raise();
        }

        StepFunc.Raise(CurNumber);
        if (IsUpdateText) Write(Format(CurNumber));
        if (ends && IsEndDestory && !IsStart) Destroy();
    }

    private void Run(double endNumber, float time)
    {
        EndNumber = endNumber;
        SubNumber = (endNumber - CurNumber) * NumberDecimal;
        PlayTime = time;
        IsStart = true;
    }
}
