/*
 * Keeps a page number beside the content's position and glides or jumps the content to the page
 * that is asked for. Writing a page goes through TurnTo, which limits it, moves the content and
 * raises the event. The end of a drag picks the page from the speed or from the place.
 * OnContentUpdate must run after the content's size or position has been set from outside, since
 * the page limits come from there.
 */
namespace Tessaroon.Client;

/// <summary>A scroll view that can snap to whole lengths of itself.</summary>
public class CustomScrollRect : ScrollView
{
    /// <summary>Content units a second from which a swipe turns the page.</summary>
    public const float SCROLL_SPEED_THRESHHOLD = 1500;

    private const float TurnSeconds = 0.3f;

    private int currentPage;
    private int lastPage = 1;
    private (Vector2 Position, float Time) dragStart;
    private Tween? turn;

    /// <summary>With true for a turn to a later page.</summary>
    public event Action<CustomScrollRect, bool>? onPageChange;

    public bool Pagable { get; set; }

    /// <summary>Writing glides there.</summary>
    [NotCopied]
    public int CurrentPage { get => currentPage; set => TurnTo(value, TurnSeconds); }

    /// <summary>Writing jumps there.</summary>
    [NotCopied]
    public int CurrentPageFixed { get => currentPage; set => TurnTo(value, 0); }

    private int Along => Horizontal ? 0 : 1;

    /// <summary>The way that the content moves towards later pages.</summary>
    private float Onwards => Horizontal ? -1 : 1;

    private float PageLength => Transform.Size[Along];

    public void PageUp()
    {
        if (Pagable) CurrentPage++;
    }

    public void PageDown()
    {
        if (Pagable) CurrentPage--;
    }

    public void OnContentUpdate()
    {
        if (Content is null) return;
        // Content of 250 on a page length of 100 gives a last page of 2; content shorter than a
        // page gives 0.
        lastPage = Math.Max((int)MathF.Ceiling(Content.Size[Along] / PageLength) - 1, 0);
        currentPage = Math.Clamp(PageAt(Content), 0, lastPage);
    }

    public override void OnBeginDrag(PointerEvent pointer)
    {
        // A glide that is still running would pull against the finger.
        turn?.Kill();
        base.OnBeginDrag(pointer);
        dragStart = (Content?.LocalPosition ?? default, Time.Unscaled);
    }

    public override void OnEndDrag(PointerEvent pointer)
    {
        base.OnEndDrag(pointer);
        if (!Pagable || Content is null || pointer.Button != PointerButton.Primary) return;
        // Positive towards later pages in both directions of scrolling.
        var way = (Content.LocalPosition - dragStart.Position)[Along] * Onwards;
        // A drag of 0.2 seconds must cover more than 300 units to count as a swipe.
        var isSwipe = MathF.Abs(way) > SCROLL_SPEED_THRESHHOLD * (Time.Unscaled - dragStart.Time);
        var before = currentPage;
        CurrentPage = isSwipe ? currentPage + MathF.Sign(way) : PageAt(Content);
        // TurnTo does nothing for an unchanged page, so the content is brought back to its page
        // here.
        if (currentPage == before) MoveToPage(TurnSeconds);
    }

    protected override void OnStart() => OnContentUpdate();

    /// <summary>
    /// Positions are those of the content's centre: vertical content of 300 with pages of 100 lies
    /// at -100 for page 0 and at 100 for page 2.
    /// </summary>
    private float PositionOf(int page, Transform content) => Onwards * ((page + 0.5f) * PageLength - content.Size[Along] / 2);

    private int PageAt(Transform content) =>
        (int)MathF.Round((content.LocalPosition[Along] - PositionOf(0, content)) * Onwards / PageLength);

    private void TurnTo(int page, float seconds)
    {
        var before = currentPage;
        currentPage = Math.Clamp(page, 0, lastPage);
        // No event either, for instance on a turn beyond the last page.
        if (currentPage == before) return;
        MoveToPage(seconds);
        onPageChange.Raise(this, currentPage > before);
    }

    private void MoveToPage(float seconds)
    {
        if (Content is null) return;
        turn?.Kill();
        var goal = Content.LocalPosition.WithElement(Along, PositionOf(currentPage, Content));
        if (seconds > 0) turn = Content.MoveLocal(goal, seconds);
        else Content.LocalPosition = goal;
    }
}
