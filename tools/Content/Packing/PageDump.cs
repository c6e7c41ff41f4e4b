/*
 * Goes through the pages in the content index, reads the stored pixels of each and saves them as a
 * PNG named after the stored file.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Lumaren.Content;

/// <summary>Writes finished textures as PNG files, to be looked at.</summary>
internal static class PageDump
{
    public static void Write(string content, string folder)
    {
        Directory.CreateDirectory(folder);
        var index = ContentIndex.Read(File.ReadAllBytes(Path.Combine(content, ContentIndex.FileName)));
        foreach (var page in index.Units.SelectMany(static unit => unit.Pages))
        {
            var pixels = new PageFile(Path.Combine(content, page.Stored), page.Width, page.Height).Read();
            using var bitmap = new SKBitmap(new SKImageInfo(page.Width, page.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
            // Copies straight into the bitmap's memory, so the array must hold no more than width
            // × height × 4 bytes, 16 for a page of 2 × 2.
            Marshal.Copy(pixels, 0, bitmap.GetPixels(), pixels.Length);
            using var file = File.Create(Path.Combine(folder, Path.GetFileNameWithoutExtension(page.Stored) + ".png"));
            bitmap.Encode(file, SKEncodedImageFormat.Png, 100);
        }
    }
}
