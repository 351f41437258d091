using System.Collections;
using System.Numerics;
using System.Text;
using AngleSharp.Dom;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Shows a page of a server within its object's rectangle. Each load ends in <see cref="OnLoadComplete"/>, also when the
/// server never answers.
/// </summary>
public partial class PageView : Component
{
    internal const float Margin = 24;
    const float LongestLoad = 15;

    sealed class Scroll : ScrollView
    {
        public void Bind(Node content) => Content = content;
    }

    readonly Dictionary<Uri, SKImage?> pictures = [];
    Node window = null!;
    PagePaper paper = null!;
    Scroll scroll = null!;
    Image background = null!;
    CancellationTokenSource? loading;
    bool wanted;
    IDocument? page;
    Uri? address;
    float width;

    /// <summary>The address that was loaded last, or will be.</summary>
    public string Url { get; set; } = "";

    /// <summary>Whether it came, and otherwise why not.</summary>
    public Calls<(bool Success, string Error)> OnLoadComplete { get; } = new();

    /// <summary>A link of the page speaks to the game.</summary>
    public Calls<PageMessage> OnMessage { get; } = new();

    public Color Background
    {
        get => background.Color;
        set => background.Color = value;
    }

    /// <summary>A view shows nothing before it is told to.</summary>
    public bool Visible
    {
        get => window.Active;
        set => window.Active = value;
    }

    protected internal override void OnCreated()
    {
        Node.MakeArea();
        window = Node.AddChild("Page");
        window.Area!.AnchorMin = Vector2.Zero;
        window.Area.AnchorMax = Vector2.One;
        window.Add<Clip>().Corner = 18;
        background = window.Add<Image>();
        var content = window.AddChild("Paper");
        content.Area!.AnchorMin = new(0, 1);
        content.Area.AnchorMax = Vector2.One;
        content.Area.Pivot = new(0.5f, 1);
        paper = content.Add<PagePaper>();
        paper.Follow = Follow;
        scroll = new Scroll();
        scroll.Bind(content);
        window.Add(scroll);
        window.Active = false;
    }

    /// <summary>
    /// Places the view as devices do: by its size and its middle's distance from that of the screen, in pixels, x to
    /// the right and y downwards.
    /// </summary>
    public void PlaceOnScreen(Vector2 size, Vector2 offset)
    {
        if (Node.FindUp<Canvas>() is not { } canvas) return;
        var scale = canvas.ScaleFactor;
        Node.Area!.Size = size / scale;
        Node.WorldPosition = canvas.Node.ToWorld(new Vector3(offset.X / scale, -offset.Y / scale, 0));
    }

    /// <summary>While the view is hidden, the load waits; one that is hidden on its way begins anew when it's shown again.</summary>
    public void Load()
    {
        Stop();
        wanted = true;
        if (IsRunning) Begin();
    }

    /// <summary>Whatever is on its way is no longer wanted; nobody hears of it.</summary>
    public void Stop()
    {
        wanted = false;
        Cancel();
    }

    void Begin() => Run(Loading(loading = new CancellationTokenSource()));

    void Cancel()
    {
        loading?.Cancel();
        loading = null;
    }

    protected internal override void OnEnabled()
    {
        if (wanted) Begin();
    }

    protected internal override void OnDisabled()
    {
        Cancel();
        // pictures on their way are lost too: set anew, the page asks for them again
        foreach (var (source, picture) in pictures)
            if (picture == null) pictures.Remove(source);
        width = 0;
    }

    protected internal override void OnResized()
    {
        if (page != null && Node.Area!.Size.X != width) Set();
    }

    protected internal override void OnDestroyed()
    {
        Stop();
        foreach (var picture in pictures.Values) picture?.Dispose();
    }

    IEnumerator Loading(CancellationTokenSource mine)
    {
        if (!Uri.TryCreate(Url, UriKind.Absolute, out var target))
        {
            End(mine, $"\"{Url}\" is no address");
            yield break;
        }
        // read where it arrives: the first page of all would hold up three frames
        var coming = Fetch(target, static reply => (reply.Status, Page: PageReader.Parse(Encoding.UTF8.GetString(reply.Body))), mine.Token);
        var last = World.RealNow + LongestLoad;
        while (!coming.IsCompleted && World.RealNow < last) yield return null;
        if (mine.IsCancellationRequested) yield break;
        if (!coming.IsCompletedSuccessfully)
        {
            var why = coming.IsCompleted ? coming.Exception?.GetBaseException().Message ?? "cancelled" : "the server doesn't answer";
            mine.Cancel();
            End(mine, why);
            yield break;
        }

        var (status, read) = coming.GetAwaiter().GetResult();
        if (status >= 400)
        {
            End(mine, $"the server says {status}");
            yield break;
        }
        (page, address) = (read, target);
        Set();
        scroll.Position = Vector2.One;
        End(mine, null);
    }

    void End(CancellationTokenSource mine, string? error)
    {
        if (loading == mine) loading = null;
        wanted = false;
        OnLoadComplete.Invoke((error == null, error ?? ""), this);
    }

    void Set()
    {
        width = Node.Area!.Size.X;
        paper.Show(new PageReader(address!, Picture).Set(page!, width - Margin * 2));
    }

    Task<T> Fetch<T>(Uri source, Func<PageReply, T> read, CancellationToken cancel)
    {
        var outside = World.Outside;
        return outside.Begin($"GET {source}", async () =>
        {
            using var either = CancellationTokenSource.CreateLinkedTokenSource(cancel, outside.Closing);
            return read(await PageLoader.Load(source, either.Token).ConfigureAwait(false));
        });
    }

    void Follow(string link)
    {
        if (PageMessage.Read(link) is { } message)
        {
            OnMessage.Invoke(message, this);
            return;
        }
        if (!Uri.TryCreate(address, link, out var target)) return;
        if (target.Authority != address!.Authority)
        {
            World.Device.OpenLink(target.AbsoluteUri);
            return;
        }
        Url = target.AbsoluteUri;
        Load();
    }
}
