/*
 * Computes in InitPageArray the content position that centres each child, then glides towards
 * TargetPagePosition frame by frame and scales the children by their distance. Leave and Centre
 * enclose a change of page: the first halts the glide and raises OnCenterBegin for the old page,
 * the second sets the new target, resumes the glide and raises OnCenter. Enabling rebuilds the
 * positions; after the children or the cell width change, InitPageArray has to run again.
 */
using System.Collections;

namespace Tessaroon.Client;

/// <summary>A carousel: rests with one child of a row in the middle; the others shrink with their distance.</summary>
public sealed class ScrollViewCenterOnChild : Component, IBeginDragReceiver, IEndDragReceiver
{
    private const int ScaledSteps = 3;

    private float spacing;

    public delegate void OnCenterBeginHandler(SceneObject child);

    public delegate void OnCenterHandler(SceneObject child);

    public event OnCenterBeginHandler? OnCenterBegin;
    public event OnCenterHandler? OnCenter;

    public float ScrollSpeed { get; set; } = 8;
    public int CellWidth { get; set; }
    public int CellMaxWidth { get; set; }
    public int ShiftingValue { get; set; }
    public int TouchPoint { get; set; } = 1;
    public Transform? Content { get; set; }
    public float m_fScaleSpeed { get; set; } = 0.15f;
    public float m_fMinScale { get; set; } = 0.5f;

    /// <summary>For each child, the x of the content that puts it in the middle.</summary>
    public float[] PageArray { get; private set; } = [];

    public float TargetPagePosition { get; private set; }
    public bool IsDrag { get; private set; }
    public int PageCount => PageArray.Length;
    public int CurrentPage { get; private set; }

    private float X
    {
        get => Content!.AnchoredPosition.X;
        set => Content!.AnchoredPosition = Content.AnchoredPosition with { X = value };
    }

    public void InitPageArray()
    {
        Get<ScrollView>()?.Movement = ScrollMovement.Unrestricted;
        PageArray = new float[Content?.ChildCount ?? 0];
        if (PageCount == 0) return;

        spacing = Content!.SceneObject.Get<HorizontalLayout>()?.Spacing ?? 0;
        var middle = PageCount / 2;
        // An odd row has its middle child at 0. An even row has none there, so the content moves
        // left by half a cell and half a gap.
        PageArray[middle] = PageCount % 2 == 1 ? 0 : -(CellWidth / 2) - spacing / 2;
        // With cells of 100, a gap of 10 and a scale step of 0.15, the neighbours lie 102.5 away
        // and the next ones 87.5 further, since they are smaller.
        for (var i = middle - 1; i >= 0; i--) PageArray[i] = PageArray[i + 1] + GetLenthByIndex(middle - i);
        for (var i = middle + 1; i < PageCount; i++) PageArray[i] = PageArray[i - 1] - GetLenthByIndex(i - middle);
    }

    /// <summary>From the child that many steps off the middle to its inner neighbour.</summary>
    public float GetLenthByIndex(int index) => (2 - m_fScaleSpeed * (2 * index - 1)) * (CellWidth / 2) + spacing;

    public float GetScaleByLenth(float lenth)
    {
        for (var step = 0; step < ScaledSteps; step++)
        {
            var way = GetLenthByIndex(step + 1);
            // The scale falls evenly within a step: 51.25 is half of a first step of 102.5 and
            // gives 1 - 0.15 * 0.5 = 0.925.
            if (lenth < way) return Math.Max(1 - m_fScaleSpeed * (step + lenth / way), m_fMinScale);
            lenth -= way;
        }

        return m_fMinScale;
    }

    public void InitPosition(float position) => X = PageArray[0] + position;

    public void SetPosition(int index, float position) => TargetPagePosition = PageArray[index] + position;

    public void RefreshChildScale()
    {
        for (var i = 0; i < Math.Min(PageCount, Content!.ChildCount); i++)
            Content.Children[i].Scale = new(GetScaleByLenth(MathF.Abs(PageArray[i] - X)));
    }

    public void SetShowIndex(int changeNum, int index)
    {
        if (index < 0 || index >= PageCount) return;
        var widening = CellMaxWidth / 2 - CellWidth / 2;
        // Undoes the formula below to get the steps of the last shift: with cells of 100 widened
        // to 140, one step is stored as 120, and (120 - 20) / 100 gives 1 again.
        var shiftedRows = CellWidth == 0 ? 0 : (ShiftingValue - Math.Sign(ShiftingValue) * widening) / CellWidth;
        var steps = shiftedRows + index - CurrentPage;
        // More steps than half of TouchPoint leave the earlier shift as it is.
        if (Math.Abs(steps) <= TouchPoint / 2) ShiftingValue = steps * CellWidth + widening * Math.Sign(steps);
        if ((index == 0 && ShiftingValue > 0) || (index == PageCount - 1 && ShiftingValue < 0)) ShiftingValue = 0;

        Leave();
        Centre(PageCount / 2);
    }

    /// <summary>
    /// The index must lie within PageArray when the wait is over.
    /// </summary>
    public IEnumerator SetShowIndexSecond(int index)
    {
        yield return Wait.Seconds(0.3f);
        Centre(index);
    }

    public void OnBeginDrag(PointerEvent pointer) => Leave();

    public void OnEndDrag(PointerEvent pointer)
    {
        IsDrag = false;
        // Cleared first, because Centre adds it to the target.
        ShiftingValue = 0;
        if (PageCount == 0) return;
        Centre(PageArray.Index().MinBy(page => MathF.Abs(page.Item - X)).Index);
    }

    protected override void OnAwake()
    {
        if (Get<ScrollView>() is null) Log.Error("CenterOnChild: No ScrollRect");
    }

    protected override void OnEnable() => InitPageArray();

    protected override void OnFrame()
    {
        if (PageCount == 0) return;
        if (!IsDrag)
        {
            Get<ScrollView>()?.StopMovement();
            // Capped at 1 so that a long frame lands on the target instead of passing it.
            X = float.Lerp(X, TargetPagePosition, Math.Min(ScrollSpeed * Time.Delta, 1));
        }

        RefreshChildScale();
    }

    private void Leave()
    {
        IsDrag = true;
        // CurrentPage can be out of range after a rebuild with fewer children.
        if (CurrentPage < PageCount) OnCenterBegin?.Invoke(Content!.Children[CurrentPage].SceneObject);
    }

    private void Centre(int index)
    {
        CurrentPage = index;
        TargetPagePosition = PageArray[index] + ShiftingValue;
        IsDrag = false;
        OnCenter?.Invoke(Content!.Children[index].SceneObject);
    }
}
