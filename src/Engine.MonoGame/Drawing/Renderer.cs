using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using GraphicsBlend = Microsoft.Xna.Framework.Graphics.Blend;

namespace Lumaren.Engine.MonoGame;

/// <summary>Shows the list of quads that the game has drawn. Nothing is allocated while the number of quads stays the same.</summary>
/// <param name="device">The graphics card.</param>
/// <param name="isQuick">Shows sketches of new pictures at once, and sharp ones some frames later.</param>
public sealed class Renderer(GraphicsDevice device, bool isQuick = false) : IDisposable
{
    private const int IndicesOfQuad = 6;

    private readonly BlendState _light = new()
    {
        ColorSourceBlend = GraphicsBlend.One,
        ColorDestinationBlend = GraphicsBlend.One,
        AlphaSourceBlend = GraphicsBlend.Zero,
        AlphaDestinationBlend = GraphicsBlend.One,
    };

    private readonly RasterizerState _clipped = new() { CullMode = CullMode.None, ScissorTestEnable = true };

    /// <summary>Between two copies of a page it leans to the sharper one.</summary>
    public SamplerState Sampler { get; } = new()
    {
        Filter = TextureFilter.Linear,
        AddressU = TextureAddressMode.Clamp,
        AddressV = TextureAddressMode.Clamp,
        MaxMipLevel = SmallerCopies.Count,
        MipMapLevelOfDetailBias = -0.5f,
    };

    private readonly SpriteEffect _effect = new(device);
    private readonly Textures _textures = new(device, isQuick);
    private DynamicVertexBuffer? _vertices;
    private IndexBuffer? _indices;

    /// <summary>Copies the next page that will soon be drawn, if one is ready.</summary>
    public void CopyAhead()
    {
        if (Pages.Ready.TryDequeue(out var page))
        {
            _textures.Bring(page, null);
            // It may have been drawn before it was ready.
            Pages.Get(page).File?.DropAhead();
        }
    }

    /// <summary>
    /// Copies the pages that a picture needs. Whoever does so before it clears its target need not wait until that is clear: the
    /// graphics card copies only when it has drawn all else.
    /// </summary>
    public void Bring(DrawBatch batch)
    {
        for (var i = 0; i < batch.Calls.Count; i++)
        {
            _textures.Bring(batch.Calls[i].Page, batch);
        }
    }

    /// <summary>
    /// Goes one step on towards showing everything in a picture sharply, and lets go of pages that nobody sees any more. Called once
    /// a frame, before it is drawn.
    /// </summary>
    public void Tend(DrawBatch batch) => _textures.Tend(batch);

    /// <summary>A page of pictures as it is shown now.</summary>
    public Texture2D TextureOf(int page) => _textures.Get(page, null);

    /// <summary>Draws on the present target, over what is there.</summary>
    public void Draw(DrawBatch batch)
    {
        if (batch.Calls.Count == 0)
        {
            return;
        }
        Copy(batch);
        device.SetVertexBuffer(_vertices);
        device.Indices = _indices;
        device.DepthStencilState = DepthStencilState.None;
        device.SamplerStates[0] = Sampler;
        _effect.CurrentTechnique.Passes[0].Apply();
        var window = device.Viewport.Bounds;
        for (var i = 0; i < batch.Calls.Count; i++)
        {
            var call = batch.Calls[i];
            if (call.Clip is { } clip)
            {
                var visible = Rectangle.Intersect(window, Pixels(clip));
                if (visible.IsEmpty)
                {
                    continue;
                }
                device.ScissorRectangle = visible;
            }
            device.RasterizerState = call.Clip is null ? RasterizerState.CullNone : _clipped;
            device.BlendState = call.Blend == Blend.Light ? _light : BlendState.AlphaBlend;
            device.Textures[0] = _textures.Get(call.Page, batch);
            device.DrawIndexedPrimitives(PrimitiveType.TriangleList, 0, call.FirstQuad * IndicesOfQuad, call.Quads * 2);
        }
    }

    public void Dispose()
    {
        _vertices?.Dispose();
        _indices?.Dispose();
        _textures.Dispose();
        _effect.Dispose();
        _light.Dispose();
        _clipped.Dispose();
        Sampler.Dispose();
    }

    private static Rectangle Pixels(Area clip)
    {
        var (left, top) = ((int)MathF.Round(clip.Left), (int)MathF.Round(clip.Bottom));
        return new(left, top, (int)MathF.Round(clip.Right) - left, (int)MathF.Round(clip.Top) - top);
    }

    private void Copy(DrawBatch batch)
    {
        var corners = batch.VertexArray;
        if (_vertices is null || _vertices.VertexCount < corners.Length)
        {
            _vertices?.Dispose();
            _vertices = new(device, VertexPositionColorTexture.VertexDeclaration, corners.Length, BufferUsage.WriteOnly);
            _indices?.Dispose();
            _indices = Indices(corners.Length / 4);
        }
        _vertices.SetData(corners, 0, batch.Vertices.Length, SetDataOptions.Discard);
    }

    /// <summary>Two triangles a quad; the same for every frame.</summary>
    private IndexBuffer Indices(int quads)
    {
        var order = new int[quads * IndicesOfQuad];
        for (var (quad, i) = (0, 0); i < order.Length; quad += 4)
        {
            order[i++] = quad;
            order[i++] = quad + 1;
            order[i++] = quad + 2;
            order[i++] = quad + 2;
            order[i++] = quad + 1;
            order[i++] = quad + 3;
        }
        var indices = new IndexBuffer(device, IndexElementSize.ThirtyTwoBits, order.Length, BufferUsage.WriteOnly);
        indices.SetData(order);
        return indices;
    }
}
