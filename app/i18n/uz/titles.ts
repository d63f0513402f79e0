// Written by scripts/write-outlines.ts

export const titles: Record<string, string[][]> = {
  "python": [["Asoslar","Birinchi dastur","O‘zgaruvchilar","Shartlar","Sikllar"],["Ma’lumotlar va funksiyalar","Ro‘yxat va lug‘at","Funksiyalar","Matnlar","Xatolar"],["Modullar, fayllar va obyektlar","Modullar","Fayllar","JSON","Klass va obyekt"],["Har kungi usullar","Bir qatorda ro‘yxat","Kortej va to‘plam","Tartiblash","Sana va vaqt"],["Mahorat","Moslashuvchan parametrlar","O‘z istisnolaring","Generatorlar","Dekoratorlar"]],
  "logic": [["Qoidalar va xulosalar","Keyin nima keladi?","Rost yoki yolg‘on","Agar … bo‘lsa","Eyler doiralari"],["Variantlar, imkoniyat va jumboqlar","Necha xil bo‘ladi?","Ehtimollik","Rostgo‘ylar va yolg‘onchilar","Jumboq yechish sirlari"],["Isbotlar va graflar","VA, YOKI, EMAS","Invariantlar","Dirixle prinsipi","Graflar va yo‘llar"]],
  "english-a2": [["O‘tmish va rejalar","Kechagi kun: was va were","Nima bo‘ldi: worked va went","Reja va taxmin: going to va will","Ayni hozir: is raining"],["Har kunlik ishlar","Taqqoslaymiz: cheaper, better, the best","Shifokor qabulida","Safarda va mehmonxonada","Do‘konda: much, many, some, any","O‘sha paytda nima bo‘layotgan edi"]],
  "sat-math": [["Tenglamalar va to‘g‘ri chiziqlar","Chiziqli tenglamalar","Tenglamalar sistemasi","Grafikdagi to‘g‘ri chiziq","Tengsizlik va modul"],["Daraja, foiz va shakllar","Kvadrat tenglamalar","Daraja va o‘sish","Foiz va statistika","Uchburchak va doira"],["Murakkabroq mavzular","Kvadrat funksiyalar","Aylana va yoylar","Jadvaldan ehtimollik","Birliklar va modellar"]],
};
