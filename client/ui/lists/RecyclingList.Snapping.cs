namespace Tessaroon.Client;

// Coming to rest with a row in the middle of the view.
public sealed partial class RecyclingList
{
    /// <summary>A glide slower than this, in units a second, gives way to the snap.</summary>
    private const float SnapBelowSpeed = 500;

    private const float SnapRate = 14;

    private int? snapGoal;
    private bool hasSettled;
    private float turned;

    public event Action<RecyclingItem>? NearestChanged;
    public event Action<RecyclingItem>? SnapFinished;

    public bool Snaps { get; set; }

    /// <summary>The row nearest to the middle of the view, or -1.</summary>
    public int NearestIndex { get; private set; } = -1;

    /// <summary>Glides until that row is in the middle.</summary>
    public void SnapTo(int index)
    {
        if (lengths.Count == 0) return;
        StopMovement();
        snapGoal = Math.Clamp(index, 0, lengths.Count - 1);
        hasSettled = false;
    }

    /// <summary>Ends the snap within this call. A list that does not snap stays where it is.</summary>
    public void FinishSnap()
    {
        if (!Snaps || shown.Count == 0) return;
        UpdateSnap();
        var index = snapGoal ?? NearestIndex;
        StopMovement();
        Reach(index, 0, centred: true);
        Settle(index);
    }

    /// <summary>Brings <see cref="NearestIndex"/> and the distances of the shown rows up to date.</summary>
    public void UpdateSnap()
    {
        RecyclingItem? nearest = null;
        foreach (var item in shown)
        {
            item.DistanceToCentre = CentreOf(item.Index) - Position - ViewSize / 2;
            if (nearest is null || MathF.Abs(item.DistanceToCentre) < MathF.Abs(nearest.DistanceToCentre)) nearest = item;
        }

        var index = nearest?.Index ?? -1;
        if (index == NearestIndex) return;
        NearestIndex = index;
        hasSettled = false;
        if (nearest is not null) NearestChanged.Raise(nearest);
    }

    private float CentreOf(int index) => (StartOf(index) + EndOf(index) - Spacing) / 2;

    private float CentredPosition(int index) => Math.Clamp(CentreOf(index) - ViewSize / 2, 0, LastPosition);

    private void StepSnap(float seconds)
    {
        if (shown.Count == 0) return;
        if (IsDragging || MathF.Abs(Along(Velocity)) > SnapBelowSpeed)
        {
            hasSettled = false;
            return;
        }

        UpdateSnap();
        StopMovement();
        var index = Math.Min(snapGoal ?? NearestIndex, lengths.Count - 1);
        if (index < 0) return;
        var way = CentredPosition(index) - Position;
        var arrives = MathF.Abs(way) < 1;
        Advance(arrives ? way : way * (1 - MathF.Exp(-SnapRate * seconds)));
        if (arrives && !hasSettled) Settle(index);
    }

    /// <summary>A notch of the wheel is a row. A touch pad gives parts of a notch, which add up.</summary>
    private void Turn(float notches)
    {
        turned += notches;
        var rows = (int)turned;
        turned -= rows;
        if (rows != 0) SnapTo((snapGoal ?? NearestIndex) + rows);
    }

    private void Settle(int index)
    {
        UpdateSnap();
        snapGoal = null;
        hasSettled = true;
        if (GetShown(index) is { } item) SnapFinished.Raise(item);
    }
}
