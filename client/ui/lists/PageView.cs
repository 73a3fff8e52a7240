namespace Tessaroon.Client;

/// <summary>Makes the horizontal scroll view beside it rest on whole pages, at most one page farther for each drag.</summary>
public sealed class PageView : Component, IBeginDragReceiver, IEndDragReceiver
{
    private const float FlickSeconds = 0.4f;

    private (float Position, double Time)? drag;
    private float? glideTime;
    private bool hasPages;

    /// <summary>Also hears in every frame of a drag which page is nearest.</summary>
    public Action<int>? OnPageChanged { get; set; }

    /// <summary>The speed of the glide to a page: at 1 it takes a second, at 2 half a second.</summary>
    public float smooting { get; set; } = 1;

    public int pageViewCount { get; private set; } = 5;
    public int currentPageIndex { get; private set; }

    private ScrollView View => field ??= Get<ScrollView>() ?? throw new InvalidOperationException($"{this} needs a scroll view");

    public void SetPageViewNum(int num)
    {
        if (num >= 2)
        {
            pageViewCount = num;
            hasPages = true;
        }
    }

    [Uncalled]
    public int GetPageViewCount() => pageViewCount;

    /// <summary>Counts from the first page again, without moving.</summary>
    public void SetIndex()
    {
        currentPageIndex = 0;
        glideTime = null;
    }

    /// <summary>Shows a page at once, without a call of <see cref="OnPageChanged"/>.</summary>
    public void SetIndexByOpen(int index)
    {
        if (!hasPages || index == currentPageIndex) return;
        currentPageIndex = Math.Clamp(index, 0, pageViewCount - 1);
        drag = null;
        glideTime = null;
        View.HorizontalPosition = PositionOf(currentPageIndex);
    }

    public void OnBeginDrag(PointerEvent pointer) => drag = (View.HorizontalPosition, Time.Unscaled);

    public void OnEndDrag(PointerEvent pointer)
    {
        if (drag is not { } start) return;
        drag = null;
        if (!hasPages) return;

        var sensitivity = Time.Unscaled - start.Time < FlickSeconds ? 3 : 2.3f;
        var page = PageNear(View.HorizontalPosition + (View.HorizontalPosition - start.Position) * sensitivity);
        glideTime = 0;
        if (page == currentPageIndex) return;
        currentPageIndex = page;
        OnPageChanged.Raise(page);
    }

    protected override void OnDisable() => drag = null;

    protected override void OnFrame()
    {
        if (drag is not null)
        {
            if (hasPages) OnPageChanged.Raise(PageNear(View.HorizontalPosition));
        }
        else if (glideTime is { } before)
        {
            var share = Math.Min((before + Time.Delta) * smooting, 1);
            View.HorizontalPosition = float.Lerp(View.HorizontalPosition, PositionOf(currentPageIndex), share);
            glideTime = share < 1 ? before + Time.Delta : null;
        }
    }

    private float PositionOf(int page) => Math.Min(page / (pageViewCount - 1f), 1);

    private int PageNear(float position)
    {
        var nearest = (int)MathF.Ceiling(Math.Clamp(position, 0, 1) * (pageViewCount - 1) - 0.5f);
        return currentPageIndex + Math.Sign(nearest - currentPageIndex);
    }
}
